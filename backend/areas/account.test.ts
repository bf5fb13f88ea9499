/*
 * Checks a customer's interest, borrower state and membership level against a real backend with a
 * stopped clock. Before each test a fresh backend starts and a session under the token "key" is
 * opened, which `ask` sends along. Money is posted straight to the ledger and orders go straight
 * to the books, so the hooks in `world.passing` run only where a test makes a request or calls
 * them itself. Time passes only by `clock.move`.
 */
import BigNumber from 'bignumber.js';
import { calculateBalanceInterest } from '../../src/utils/balance';
import { type Backend, startBackend } from '../server';
import { hour, minute } from '../time.ts';
import type { Customer } from '../world';
import { borrow } from './borrow/book';
import { type Coin, coinBySymbol } from './coins';
import { cancelRest, place } from './invest/book';
import { membershipLevel } from './membership/levels';
import { joinPool, leavePool, marketOf, offerForSale } from './secondaryMarket/market';
import { withdraw } from './withdrawals/book';

let backend: Backend;
let customer: Customer;

/** Somebody new, an hour after midnight. */
beforeEach(async () => {
  backend = await startBackend();
  const { world } = backend;
  world.log = () => undefined;
  // Rounding up to the next UTC midnight keeps the clock from falling behind the real time.
  // Starting at 01:00 leaves room to move 12 and then 9 hours, to 22:00, within one day.
  world.clock.stop(Math.ceil(Date.now() / (24 * hour)) * 24 * hour + hour);
  customer = world.customerByEmail('new@example.com')!;
  // A session without end, as the tests move the clock by many hours.
  world.sessions.set('key', { customerID: customer.ID, expires: Number.POSITIVE_INFINITY });
});
afterEach(() => backend.close());

async function ask(path: string, method = 'GET') {
  const answer = await fetch(backend.url + path, { method, headers: { authorization: 'Bearer key' } });
  return (await answer.json()).Result;
}
const give = (amount: number) =>
  backend.world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', amount, kind: 'gift' });

/** What the home tab, the account's activity and a withdrawal say, in whole cents. */
async function told() {
  // The home tab counts interest itself, from the answer and the time, so the application's own
  // function is used here with the backend's clock, not the real one.
  const home = calculateBalanceInterest(await ask('api/auth/profile-interest'), true, backend.world.clock.now());
  const { Balance } = await ask('api/reserve/get-latest-in-out');
  const leaves = await ask('api/reserve/get-available-withdraw', 'POST');
  return [Math.floor(home * 100), Math.round(Balance * 100), leaves];
}

// The expected numbers are cents: 100_005_55 is $100,005.55. Half a day earns 100,000 × 0.04 / 360
// / 2 = 5.5555 dollars, shown as 5.55; the second half day brings it to 11.11.
test.each([
  ['somebody looks before', true],
  ['nobody has looked since the morning', false],
])('what a balance has earned stays when it is spent, and what comes earns from then on: %s', async (_case, looks) => {
  const { world } = backend;
  give(100_000);
  await told();
  world.clock.move(12 * hour);
  // Half a day at 4% a year of 360 days.
  if (looks) expect(await told()).toEqual([100_005_55, 100_005_55, 100_005_55]);
  const order = { kind: 'transfer', amount: 100_000, note: '', toID: 1001 } as const;
  // Called past the API, so no hook has run just before it. Where nobody has looked, the interest
  // of these 12 hours must still be counted on the full balance before it shrinks.
  withdraw(world, customer, order);
  expect(await told()).toEqual([5_55, 5_55, 5_55]);
  world.clock.move(9 * hour);
  give(100_000);
  expect(await told()).toEqual([100_005_55, 100_005_55, 100_005_55]);
  world.clock.move(12 * hour);
  expect(await told()).toEqual([100_011_11, 100_011_11, 100_011_11]);
});

test('whoever was given a loan is a borrower, and one of two lenders is one loan', async () => {
  const { world } = backend;
  const home = async () => [(await ask('api/auth/attributes')).IsBorrower, await ask('api/auth/badge-reminder/borrow')];
  const coin = coinBySymbol('SOL') as Coin;
  world.ledger.post({ customerID: customer.ID, asset: 'SOL', account: 'available', amount: 100, kind: 'deposit' });
  expect(await home()).toEqual([false, '1st_borrow_reminder']);
  const terms = { amount: new BigNumber(2000), rate: 8.5, months: 3, isIsolated: true };
  borrow(world, customer, { ...terms, coin, collateral: new BigNumber(40) });
  // With a stopped clock, whatever the loan leaves for later happens only when time is moved on.
  world.clock.move(2 * minute);
  expect(await home()).toEqual([true, '2nd_borrow_reminder']);
});

test('money that waits brings no level of membership, money that has bought something does', () => {
  const { world } = backend;
  // `membershipLevel` is called directly here, so the hooks that a request would run first are run
  // by hand.
  const level = () => {
    for (const pass of world.passing) pass(customer);
    return membershipLevel(world, customer);
  };
  give(60_000);
  const amount = new BigNumber(25_000);
  const order = { amount, terms: 6, rate: 6.5 };
  const deposit = place(world, customer, order);
  expect(level()).toBe(0);
  cancelRest(world, customer, deposit);
  expect(level()).toBe(0);

  marketOf(world).stock = 0;
  const offer = offerForSale(world, { kind: 'term', amount, rate: 6, dueAt: world.clock.now() + 720 * hour });
  const purchase = { reference: 'term-1', account: 'invested', onDrawn: () => undefined, onMissed: () => undefined };
  joinPool(world, customer, offer, 0, purchase);
  expect(level()).toBe(0);
  leavePool(world, customer, offer);
  expect(level()).toBe(0);

  joinPool(world, customer, offer, 0, purchase);
  // The draw is replaced by one that picks this customer, so that the purchase surely goes through
  // once the clock moves on.
  marketOf(world).draw = (members) => members.find(({ customerID }) => customerID === customer.ID);
  world.clock.move(30 * minute);
  expect(level()).toBe(1);
});
