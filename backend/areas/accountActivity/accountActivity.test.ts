/*
 * Checks the lists, sums, cancellations and exports of account activity through HTTP, for a
 * customer who already has plenty of it. Each test gets its own backend with a stopped clock, so
 * an order cancelled in one is still open in the next. Where an answer alone proves too little,
 * the ledger is read directly.
 */
import BigNumber from 'bignumber.js';
import { calculateBalanceInterest } from '../../../src/utils/balance';
import { type Backend, startBackend } from '../../server';
import type { Customer } from '../../world';
import { addOrder, advance } from '../buyOrders';

let backend: Backend;
let customer: Customer;

beforeEach(async () => {
  backend = await startBackend();
  const { world } = backend;
  world.log = () => undefined;
  // A standing clock keeps interest and orders from moving on between two requests that are
  // compared.
  world.clock.stop();
  customer = world.customerByEmail('busy@example.com')!;
  world.sessions.set('key', { customerID: customer.ID, expires: Number.POSITIVE_INFINITY });
});
afterEach(() => backend.close());

/**
 * An answer that doesn't begin with a brace, such as a spreadsheet, stays text, and its `result`
 * is undefined.
 */
async function ask(path: string, method = 'GET') {
  const answer = await fetch(backend.url + path, { method, headers: { authorization: 'Bearer key' } });
  const text = await answer.text();
  const body = text.startsWith('{') ? JSON.parse(text) : text;
  return { status: answer.status, body, result: body.Result };
}
/**
 * Rounds, as dollars that are fractions in binary can't be compared exactly.
 */
const cents = (dollars: number) => Math.round(dollars * 100);
/**
 * Fetches a whole list as one page. The comparison with `Count` fails if rows were cut off or
 * counted wrongly.
 */
const all = async (path: string) => {
  const { Result, Count } = (await ask(`${path}${path.includes('?') ? '&' : '?'}page_size=9999`)).body;
  expect(Result).toHaveLength(Count);
  return Result;
};

test('the overview adds up, to the cent and to the balance on home', async () => {
  const { world } = backend;
  const order = addOrder(world, customer, 'plaid', 500, { status: 'transferring_fiat' });
  advance(world, customer, order, new BigNumber(300));
  // Stops the clock 50,000,000 ms after midnight UTC, at 13:53:20, so that the part of the day
  // that has earned interest is the same at whatever hour the tests run.
  world.clock.stop(Math.floor(world.clock.now() / 86_400_000) * 86_400_000 + 50_000_000);
  const { result: sums } = await ask('api/reserve/get-latest-in-out');
  const { result: home } = await ask('api/auth/profile-interest');
  const { result: rows } = { result: await all('api/reserve/get-latest-in-out-list') };
  expect(cents(sums.TotalIn)).toBe(cents(sums.Balance) + cents(sums.Holding) + cents(sums.TotalOut));
  const counted = calculateBalanceInterest(home, true, backend.world.clock.now());
  // The overview tells Holding in dollars, while home tells it in cents already, so only the first
  // is converted.
  expect([cents(sums.Balance), cents(sums.Holding)]).toEqual([Math.floor(counted * 100), home.BrenmoorBalanceHolding]);
  // Rows are rounded one by one before they are added, as a reader would add up what is shown.
  // Money that left has to count as negative for the sum to be what is still there.
  const moved = rows.reduce((sum: number, { Amount }: { Amount: number }) => sum + cents(Amount), 0);
  expect(moved).toBe(cents(sums.Balance) + cents(sums.Holding));
  expect(sums.Holding).toBeGreaterThan(0);
});

test('there is more than two pages of every kind, each row once, the newest first', async () => {
  const reserve = 'network_id=0&wallet_address=false';
  for (const path of [
    'exchange-api/exchange/all-deposits/?is_done=0,1&is_crypto=0',
    'exchange-api/exchange/all-withdraws/?is_done=1&is_crypto=0',
    'api/collateral-loan/collateral-user/history?type=2,25&status=0,1',
    'api/collateral-loan/collateral-user/history?type=1',
    `api/reserve/history?reserve_type=2&${reserve}&send=true`,
    `api/reserve/history?reserve_type=2&${reserve}&send=false`,
    'api/reserve/interest?reserve_type=13,14,18,30,105',
    'api/reserve/history?reserve_type=4&send=false&is_interest=true',
    'api/collateral-loan/collateral-user/flex-interest-history',
  ]) {
    // Some groups write `id` and `created_at`, others `ID` and `CreatedAt`; both are read here.
    const rows: { id?: number; ID?: number; created_at?: string; CreatedAt?: string }[] = await all(path);
    const times = rows.map((row) => Date.parse(row.created_at ?? row.CreatedAt ?? ''));
    // The path is part of the comparison only so that a failure names the list it came from. More
    // than 45 rows fill two pages of 20 and begin a third.
    expect([path, rows.length > 45, new Set(rows.map((row) => row.id ?? row.ID)).size]).toEqual([
      path,
      true,
      rows.length,
    ]);
    expect(times).toEqual([...times].sort((one, other) => other - one));
  }
});

test.each([
  [
    'a withdrawal of dollars',
    'exchange-api/exchange/all-withdraws/?is_done=0&is_crypto=0',
    'exchange-api/exchange/sell-orders/:id/cancel/',
    'POST',
    'USD',
  ],
  [
    'a withdrawal of coins',
    'api/collateral-loan/collateral-user/history?type=1&status=0',
    'api/collateral-loan/collateral-withdraw/:id/reject',
    'PUT',
    'ETH',
  ],
  ['a transfer', 'api/reserve/open?reserve_type=2', 'api/reserve/:id/reject', 'PUT', 'USD'],
])('%s that is cancelled is back on the balance, once', async (_case, list, cancel, method, asset) => {
  // The row to cancel is found by the flag the application would go by, in either spelling.
  const rows = await all(list);
  const order = rows.find((row: Record<string, unknown>) => row.can_cancel || row.CanCancel);
  // Read from the ledger in the order's own asset, as the answer to a cancellation tells nothing
  // of amounts.
  const held = () => backend.world.ledger.balance(customer.ID, 'holding', asset).toNumber();
  const before = held();
  const path = cancel.replace(':id', String(order.id ?? order.ID));
  expect((await ask(path, method)).status).toBe(200);
  const after = held();
  expect(after).toBeLessThan(before);
  // The second attempt must be refused and must leave the held amount alone; otherwise the same
  // money would be given back twice.
  expect((await ask(path, method)).status).toBe(400);
  expect(held()).toBe(after);
});

test('a cancelled deposit never arrives, an open one does', async () => {
  const open = 'exchange-api/exchange/all-deposits/?is_done=0&is_crypto=0';
  // Two deposits that can still be cancelled: one is, the other is left to go its way as a
  // comparison.
  const [first, second] = (await all(open)).filter((order: { can_cancel: boolean }) => order.can_cancel);
  expect((await ask(`exchange-api/exchange/buy-orders/${first.id}/cancel/`, 'POST')).status).toBe(200);
  backend.world.clock.move(10 * 60_000);
  const stateOf = async ({ id }: { id: number }) =>
    (await ask(`exchange-api/exchange/orders/${id}/bank/`)).result.status;
  expect([await stateOf(first), await stateOf(second)]).toEqual(['cancelled', 'transferred']);
  // The state alone could be right while money was booked all the same, so the ledger's entries
  // are searched by their reference too.
  const references = backend.world.ledger.of(customer.ID, { kind: 'deposit' }).map(({ reference }) => reference);
  expect(references).not.toContain(`deposit-${first.id}`);
  expect(references).toContain(`deposit-${second.id}`);
});

test('lists are narrowed by day, e-mail, coin and state', async () => {
  const day = 86_400_000;
  const at = (days: number) => new Date(backend.world.clock.now() - days * day).toISOString();
  const range = `from_date=${at(60)}&to_date=${at(30)}`;
  const deposits = await all(`exchange-api/exchange/all-deposits/?is_crypto=0&${range}`);
  // Without this, an empty list would pass the loop below unchecked.
  expect(deposits.length).toBeGreaterThan(2);
  // ISO times in UTC sort as text in the order of time, so the strings can be compared as they
  // are.
  for (const { created_at } of deposits) expect([at(60) <= created_at, created_at <= at(30)]).toEqual([true, true]);
  // Comparing with a set of exactly one symbol also fails when the list is empty.
  const coins = await all('api/collateral-loan/collateral-user/history?type=1&status=1&symbol=BTC');
  expect(new Set(coins.map((one: { Collateral: { Symbol: string } }) => one.Collateral.Symbol))).toEqual(
    new Set(['BTC']),
  );
  const received = 'api/reserve/history?reserve_type=2&send=false&from_email=';
  expect((await all(`${received}theodora`)).length).toBeGreaterThan(45);
  // A filter that matches nobody gives an empty list with a count of 0, not a refusal.
  expect(await ask(`${received}nobody`)).toMatchObject({ body: { Result: [], Count: 0 } });
});

test('an export is a spreadsheet; nothing to export is refused', async () => {
  const path = 'api/reserve/export-latest-in-out';
  // A range before any activity of this customer leaves no rows to export.
  expect((await ask(`${path}?from_date=2020-01-01&to_date=2020-02-01`)).status).toBe(404);
  const { status, body } = await ask(path);
  // An xlsx file is a zip archive, and those begin with the letters PK.
  expect([status, String(body).slice(0, 2)]).toEqual([200, 'PK']);
});
