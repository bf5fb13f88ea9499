/*
 * Starts a backend for each test and checks what coins do on one customer's account: interest
 * earned by the second, deposit addresses, and deposits announced over HTTP. Coins enter through
 * the ledger or receiveCoins, and the clock is stopped and moved by hand, so expected balances can
 * be worked out on paper. Prices stand still too, until the QOX test starts them again for its
 * second half.
 */
import { startBackend } from '../server';
import { day } from '../time.ts';
import type { Customer, World } from '../world';
import { coinDepositsOf, receiveCoins } from './coinDeposits';
import { choosePayCoin, payCoinInterest } from './coinInterest';
import { addressOf, balanceOf, type Coin, coinBySymbol, coins, rulesOf } from './coins';

/**
 * A year has 360 days here: 360 × 86,400 is 31,104,000 seconds. So rate(3) is about 9.645e-10,
 * what one coin earns in a second at 3 percent.
 */
const rate = (percent: number) => percent / 100 / 31_104_000;
const coin = (symbol: string) => coinBySymbol(symbol) as Coin;
let world: World;
let customer: Customer;
let url: string;
let close: () => Promise<void>;

beforeEach(async () => {
  ({ world, url, close } = await startBackend());
  world.log = () => undefined;
  world.prices.stop();
  // Months count from zero, so this is 3 May, an hour before midnight. The 48 hours of the first
  // test therefore touch three dates and give three payments; from midnight they would touch two.
  world.clock.stop(Date.UTC(2027, 4, 3, 23, 0, 0));
  customer = world.customerByEmail('new@example.com') as Customer;
});
afterEach(() => close());

const give = (symbol: string, amount: number) =>
  world.ledger.post({ customerID: customer.ID, asset: symbol, account: 'available', amount, kind: 'deposit' });
const balance = (symbol: string) => balanceOf(world, customer, coin(symbol)).toNumber();
const pass = (milliseconds: number) => {
  world.clock.move(milliseconds);
  payCoinInterest(world, customer);
};

test('interest compounds every second, however often anybody looks, and each day is one payment', () => {
  give('BTC', 1);
  for (let hour = 0; hour < 48; hour += 1) pass(3_600_000);
  expect(balance('BTC')).toBeCloseTo((1 + rate(3)) ** (2 * 86_400), 10);
  expect(world.ledger.of(customer.ID, { kind: 'coinInterest' })).toHaveLength(3);

  // What comes in earns from then on, not from the last payment.
  world.clock.move(day);
  give('BTC', 1);
  pass(0);
  expect(balance('BTC')).toBeCloseTo(1 + (1 + rate(3)) ** (3 * 86_400), 10);
});

test('above the cap only the cap earns', () => {
  give('BTC', 25);
  pass(1000_000);
  // The balance stays above BTC's cap of 10, so the earning part never grows and nothing
  // compounds: 10 × 1000 × rate(3) is about 0.0000096 BTC.
  expect(balance('BTC')).toBeCloseTo(25 + 10 * 1000 * rate(3), 10);
});

test('interest can be paid in QOX, at what both coins are worth', () => {
  world.prices.set('BTC', 50_000);
  world.prices.set('QOX', 0.05);
  give('BTC', 2);
  expect(choosePayCoin(world, customer, coin('BTC'), coin('ETH'))).toBe(false);
  expect(choosePayCoin(world, customer, coin('BTC'), coin('QOX'))).toBe(true);
  pass(1000_000);
  expect(balance('BTC')).toBe(2);
  // The rate is QOX's 4 percent, not BTC's 3. In 1000 seconds 2 BTC earn about 0.00000257 BTC, and
  // 50,000 / 0.05 makes one BTC 1,000,000 QOX, so about 2.57 QOX arrive.
  expect(balance('QOX')).toBeCloseTo(2 * 1000 * rate(4) * 1_000_000, 6);

  // Prices move, and who looks often gets as much as who doesn't.
  world.prices.run();
  const grace = world.customerByEmail('first@example.com') as Customer;
  world.ledger.post({ customerID: grace.ID, asset: 'BTC', account: 'available', amount: 2, kind: 'deposit' });
  choosePayCoin(world, grace, coin('BTC'), coin('QOX'));
  const before = balance('QOX');
  // Fifty uneven steps, each a second longer than the last, cover a little over five days. The
  // other customer is paid once for the same span.
  for (let part = 0; part < 50; part += 1) pass(day / 10 + part * 1000);
  payCoinInterest(world, grace);
  expect(balance('QOX') - before).toBeCloseTo(balanceOf(world, grace, coin('QOX')).toNumber(), 2);
});

test('every coin has addresses of its own, which its withdrawals would take', () => {
  const all = coins.flatMap((one) =>
    one.networks.map((network) => {
      const address = addressOf(world, customer, one, network);
      expect(address).toMatch(new RegExp(rulesOf(network).address));
      return address;
    }),
  );
  // The digest behind an address covers the coin as well as the network, so USDT and USDC differ
  // even on Ethereum.
  expect(new Set(all).size).toBe(all.length);
  expect(all).not.toContain(addressOf(world, world.customers[0] as Customer, coin('BTC')));
});

test('an announced amount arrives; another one waits until its transaction is named', async () => {
  world.sessions.set('token', { customerID: customer.ID, expires: Number.POSITIVE_INFINITY });
  const post = async (path: string, body: unknown) => {
    const headers = { authorization: 'Bearer token', 'content-type': 'application/json' };
    const answer = await fetch(`${url}api/collateral-loan/${path}`, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    return { ok: answer.ok, ...(await answer.json()) };
  };
  const announce = async (units: number) =>
    (await post('collateral-deposit-fixed', { CollateralID: 11, CollateralAmount: units })).Result?.ID;
  const address = addressOf(world, customer, coin('BCH'));
  const txHash = 'a'.repeat(64);

  expect(await announce(0.5)).toBeUndefined();
  await announce(5e7);
  expect(receiveCoins(world, address, 0.5)).toMatchObject({ status: 'done' });
  expect(balance('BCH')).toBe(0.5);

  const ID = await announce(2e7);
  // 0.19 doesn't match the announced 0.2, so nothing is credited until the customer names this
  // transaction; then what really came is booked, giving 0.5 + 0.19.
  expect(receiveCoins(world, address, 0.19, txHash)).toMatchObject({ status: 'review' });
  expect(balance('BCH')).toBe(0.5);
  await expect(post(`collateral-deposit-fixed-txhash/${ID}`, { TxHash: 'none' })).resolves.toMatchObject({ ok: false });
  await post(`collateral-deposit-fixed-txhash/${ID}`, { TxHash: txHash });
  expect(balance('BCH')).toBe(0.69);

  await announce(1e7);
  world.clock.move(day);
  expect(receiveCoins(world, address, 0.1)).toMatchObject({ status: 'review' });
  const told = coinDepositsOf(world, customer).map(({ status, amount }) => `${status} ${amount}`);
  expect(told).toEqual(['review 0.1', 'done 0.5', 'done 0.19', 'late 0.1']);
});
