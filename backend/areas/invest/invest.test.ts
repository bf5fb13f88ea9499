/*
 * Checks the life of term deposits by calling the book directly and comparing balances in the
 * ledger. A fresh backend with a stopped clock is started for each test, so time moves only
 * through pass, which also lets the deposits catch up. Most expectations are the three balances
 * that money reads, in the order available, holding, invested.
 */
import BigNumber from 'bignumber.js';
import { startBackend } from '../../server';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world';
import { cancelWithdrawal, withdraw } from '../withdrawals/book';
import { cancelRest, depositsOf, earned, earnedByStar, passTerms, place, type Renewal, sellPart } from './book';
import { isFirstInvestment, newMoney } from './promotions';

/** Until a buyer has been drawn: the market gets ready, and has two rounds. */
const untilSold = 21 * 60_000;
let world: World;
let customer: Customer;
let close: () => Promise<void>;

/** Somebody with 1,000 dollars. */
beforeEach(async () => {
  ({ world, close } = await startBackend());
  customer = world.customerByEmail('new@example.com')!;
  // Sums are compared exactly, so no real time may slip into the interest.
  world.clock.stop();
  world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', amount: 1000, kind: 'deposit' });
});
afterEach(() => close());

/**
 * The 500 dollars are split in two: 15 percent is 75 for the second borrower, and 425 goes to the
 * first.
 */
const lend = (renewal: Renewal = null) =>
  place(world, customer, { amount: new BigNumber(500), terms: 6, rate: 6.5, renewal });
/**
 * The clock moves in one jump, and passTerms then handles everything that fell due on the way,
 * dated at its own moment.
 */
const pass = (milliseconds: number) => {
  world.clock.move(milliseconds);
  passTerms(world, customer);
};
const money = () =>
  ['available', 'holding', 'invested'].map((account) => world.ledger.balance(customer.ID, account).toNumber());

test('a deposit is held, lent, and paid back with its interest', () => {
  lend();
  expect(money()).toEqual([500, 500, 0]);
  // No time has to pass for the first borrower, who is due at once; the second follows a minute
  // later.
  pass(0);
  expect(money()).toEqual([500, 75, 425]);
  pass(60_000);
  expect(money()).toEqual([500, 0, 500]);
  pass(179 * day);
  expect(money()).toEqual([500, 0, 500]);
  pass(day);
  // Half a year of 180 days at 6.5 percent on 500 is 16.25. The closed parts no longer work, so
  // the 400 days after that pay nothing.
  expect(money()).toEqual([1016.25, 0, 0]);
  pass(400 * day);
  expect(money()).toEqual([1016.25, 0, 0]);
});

test.each<[Renewal, number[]]>([
  ['principal', [516.25, 0, 500]],
  ['principal_interest', [500, 0, 516.25]],
])('at its end the %s is lent again', (renewal, after) => {
  lend(renewal);
  // One day past the end is enough for the new deposit's two borrowers as well, since it is placed
  // at the old due date and joins the list that is being walked.
  pass(181 * day);
  expect(money()).toEqual(after);
  expect(depositsOf(world, customer)).toHaveLength(2);
});

test('what is taken back early is back, with little interest', () => {
  const deposit = lend();
  pass(0);
  expect(cancelRest(world, customer, deposit)).toBe(true);
  expect(money()).toEqual([575, 0, 425]);
  expect(cancelRest(world, customer, deposit)).toBe(false);

  // Stops short of day 90 by the time a sale takes, so that the part is sold at exactly 90 days.
  pass(90 * day - untilSold);
  // Splits the 425: the part at hand keeps the 100 that are offered, and a new part takes the
  // other 325.
  sellPart(world, customer, deposit, deposit.parts[0]!, new BigNumber(100));
  pass(untilSold - 1);
  expect(money()).toEqual([575, 0, 425]);
  // The last millisecond brings the buyer: 575 and 100 and 0.50 of interest make 675.50.
  pass(1);
  // 2% a year on 100 dollars, for a quarter.
  expect(money()).toEqual([675.5, 0, 325]);
});

test('STAR adds its number to the rate from then on, but not to a part that is sold', () => {
  const deposit = lend();
  pass(90 * day);
  deposit.reward = { rate: 2, at: world.clock.now() };
  const [part, other] = deposit.parts;
  sellPart(world, customer, deposit, other!, other!.amount);
  pass(untilSold);
  expect(earnedByStar(deposit, other!).toNumber()).toBe(0);
  // Runs past the due date by the time of the sale, which adds nothing, as interest stops at the
  // part's end.
  pass(90 * day);
  // Half a year at 6.5 percent, and its second half at 2 more.
  expect(earned(deposit, part!).toNumber()).toBe(425 * 0.0375);
});

test('new money is lent at the promotion’s rate once', () => {
  expect(newMoney(world, customer).toNumber()).toBe(1000);
  const promoted = { amount: new BigNumber(600), promotion: 'high_interest_rate' as const };
  place(world, customer, { amount: promoted.amount, terms: 6, rate: 6.5, promoted });
  expect(newMoney(world, customer).toNumber()).toBe(400);
  pass(181 * day);
  // All 600 are promoted, so there is one part at 10 percent, which earns 30 in half a year.
  expect(money()).toEqual([1030, 0, 0]);
});

test('what is cancelled earns nothing, and its promotion is there again', () => {
  expect(isFirstInvestment(world, customer)).toBe(true);
  // So much that nobody has taken any of it yet.
  const amount = new BigNumber(12_000);
  world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', amount, kind: 'deposit' });
  const promoted = { amount, promotion: 'high_interest_rate' as const };
  // From 10,000 dollars on, the first borrower takes a minute too, so cancelRest can give
  // everything back.
  const deposit = place(world, customer, { amount, terms: 6, rate: 6.5, promoted });
  expect([isFirstInvestment(world, customer), newMoney(world, customer).toNumber()]).toEqual([false, 1000]);
  cancelRest(world, customer, deposit);
  pass(30 * day);
  expect(deposit.parts.map((part) => earned(deposit, part).toNumber())).toEqual([0]);
  expect(isFirstInvestment(world, customer)).toBe(true);
  // Back to the moment of the order, where newMoney was asked before. Nothing waits or works any
  // more, so passTerms leaves the deposit as it is.
  pass(-30 * day);
  expect(newMoney(world, customer).toNumber()).toBe(13_000);

  // Nor does it matter that the order is taken off the list, or that a withdrawal was thought of.
  depositsOf(world, customer).length = 0;
  const payment = { payment_type: 'fiat', fiat_amount: '500', fiat_currency: 'USD' } as const;
  const withdrawal = withdraw(world, customer, { kind: 'dollars', amount: 500, payment });
  // An open withdrawal of 500 lowers the new money from 13,000, and cancelling it brings the sum
  // back.
  expect(newMoney(world, customer).toNumber()).toBe(12_500);
  cancelWithdrawal(world, customer, String(withdrawal.id));
  expect([isFirstInvestment(world, customer), newMoney(world, customer).toNumber()]).toEqual([true, 13_000]);
});
