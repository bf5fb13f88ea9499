/*
 * Plays a customer who opens, ends and practises positions through the HTTP routes of a test
 * backend. The clock stands still and the price of SOL is set by hand, so each result can be
 * worked out beforehand. The tests share one backend, one login and one balance, which is why they
 * compare with the dollars held before and not with fixed sums. A test has to end what it opens,
 * since a second open position on the same coin is refused.
 */
import { backendForTests } from '../../forTests';
import { futuresCoins, futuresExchange } from './book';

const backend = backendForTests();
let token: string;

beforeAll(async () => {
  const { world, url } = backend;
  world.clock.stop();
  const answer = await fetch(`${url}sdk-api/account/app-authenticate`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: 'beginner@example.com', password: 'Savings2027!' }),
  });
  ({ token } = await answer.json());
  // Brings the interest of the days before.
  await ask('orders');
});
afterEach(() => {
  backend.world.clock.move(10_000);
  backend.world.prices.set('SOL', 100);
});

async function ask(path: string, body?: object) {
  const answer = await fetch(`${backend.url}crypto-future-api/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  const { result, error } = await answer.json();
  // A refusal comes back as its message, so a test can compare it like any other answer.
  return result ?? error.message;
}
const customer = () => backend.world.customerByEmail('beginner@example.com')!;
const dollars = () => backend.world.ledger.balance(customer().ID).toNumber();

/** 50 dollars on Solana at 100 dollars: 10 coins, for a fee of 2 dollars. */
function open(order_type = 'future_up', more = {}) {
  backend.world.prices.set('SOL', 100);
  return ask('orders', { setting_id: 3, order_type, fiat_amount: 50, client_price: 100, trial: false, ...more });
}

// The result is the move of the price times 10 coins: from 100 to 101.2 makes 12 dollars, and a
// fall to 97.5 makes 25 or costs 25, depending on the side taken.
test.each([
  ['future_up', 101.2, 101.2, 12],
  ['future_up', 97.5, 97.5, -25],
  ['future_down', 97.5, 97.5, 25],
])('%s, ended at %s', async (type, price, sold_real_price, pnl_fiat_amount) => {
  const before = dollars();
  const { id } = await open(type);
  expect(dollars()).toBeCloseTo(before - 52, 8);
  backend.world.prices.set('SOL', price);
  expect(await ask(`orders/${id}/end`, {})).toMatchObject({ status: 'done', sold_real_price, pnl_fiat_amount });
  // A second tap changes nothing.
  expect(await ask(`orders/${id}/end`, {})).toMatchObject({ status: 'done', sold_real_price });
  // The stake of 50 returns with the result, but the fee of 2 doesn't: a rise ended at 97.5 leaves
  // 27 dollars less than before.
  expect(dollars()).toBeCloseTo(before - 2 + pnl_fiat_amount, 8);
});

// The sale counts at the limit, not at the price that leapt past it: 107.5 pays 7.5 times 10
// coins, and 95 or 105 costs the whole stake.
test.each([
  ['future_up', 130, 107.5, 75],
  ['future_up', 80, 95, -50],
  ['future_down', 130, 105, -50],
])('%s closes at its limit when the price leaps to %s', async (type, price, sold_real_price, pnl_fiat_amount) => {
  const { world } = backend;
  const before = dollars();
  const { id } = await open(type);
  world.clock.move(1000);
  expect(await ask(`orders/${id}/info`)).toMatchObject({ status: 'borrowed', sold_real_price: null });
  world.prices.set('SOL', price);
  world.clock.move(1000);
  expect(await ask(`orders/${id}/info`)).toMatchObject({ status: 'liquidating', finished_at: null });
  // Back at 100 before the payout: the result must still come from the limit that was crossed.
  world.prices.set('SOL', 100);
  world.clock.move(3000);
  expect(await ask(`orders/${id}/info`)).toMatchObject({ status: 'done', sold_real_price, pnl_fiat_amount });
  expect(dollars()).toBeCloseTo(before - 2 + pnl_fiat_amount, 8);
  expect(world.ledger.balance(customer().ID, 'futures').toNumber()).toBe(0);
});

test('a slow exchange lets an ended position wait', async () => {
  futuresExchange(backend.world).isSlow = true;
  const { id } = await open();
  expect(await ask(`orders/${id}/end`, {})).toMatchObject({ status: 'liquidating', sold_real_price: null });
  backend.world.clock.move(3000);
  expect(await ask(`orders/${id}/info`)).toMatchObject({ status: 'done', pnl_fiat_amount: 0 });
  // The exchange belongs to the shared world, so a slow one would delay the tests that follow.
  futuresExchange(backend.world).isSlow = false;
});

test('practice costs demo money only', async () => {
  const before = dollars();
  const { trial_balance } = await ask('trial/users');
  const { id } = await open('future_up', { trial: true });
  expect(await ask('trial/users')).toEqual({ trial_balance: trial_balance - 52 });
  backend.world.prices.set('SOL', 101);
  await ask(`orders/${id}/end`, {});
  expect(await ask('trial/users')).toEqual({ trial_balance: trial_balance - 2 + 10 });
  expect(dollars()).toBe(before);
});

test('what can not be is refused', async () => {
  // Without this stake on the coin's list, the answer would be "invalid argument" before the
  // balance is looked at.
  futuresCoins(backend.world)[2]!.stakes.push(1_000_000);
  expect(await open('future_up', { fiat_amount: 1_000_000 })).toBe('Not enough balance');
  expect(await open('future_up', { fiat_amount: 51 })).toBe('invalid argument');
  expect(await open('future_down', { setting_id: 6 })).toMatch(/disabled/);
  const { id } = await open();
  expect(await open()).toMatch(/already/);
  await ask(`orders/${id}/end`, {});
});
