/*
 * Builds a trading past by calling the trading functions with moments that lie before the clock's
 * now, so that ledger entries and book carry those dates. Money is paid in first; then simple
 * orders are opened and some closed; then pairs are funded, sold short, half repaid and left with
 * a waiting order. saleFor sizes the sales, and widest sets a stop once a position holds and owes
 * something.
 */
import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { World } from '../../world.ts';
import { accountOf, countInterest, heldBy, type Position, priceOf } from './book.ts';
import { type Pair, pairByID } from './offer.ts';
import { borrow, close, everythingOf, open, type Repayment, sell, totalOf, transfer } from './trades.ts';

/** A sale that so many collateral coins can secure, at the price of a moment. */
function saleFor(world: World, pair: Pair, own: number, at: number) {
  const price = priceOf(world, pair, at);
  // The customer puts up the part of LtvRate above 100: at a rate of 150, 300 dollars would secure
  // a sale of 600, or 0.012 coins at 50,000. The rate must be above 100, as 100 itself divides by
  // zero.
  const amount = new BigNumber(own)
    .div(pair.LtvRate / 100 - 1)
    .div(price)
    .dp(8);
  const fee = amount.times(pair.BorrowFeeRate).div(100).dp(8);
  return { amount, fee, price, collateral: amount.times(price).dp(2), own: new BigNumber(own) };
}

/** As high as a stop loss can be. */
const widest = (world: World, one: Position) =>
  heldBy(world, one).times(100).div(one.owed.times(one.pair.LiqRate)).dp(2, BigNumber.ROUND_DOWN).toNumber();

/** Pair, dollars, when it began and when it ended, in days ago. */
const simple: [pairID: number, own: number, from: number, until: number, isDemo?: boolean][] = [
  [1, 300, 41, 33],
  [2, 150, 29, 28.5],
  [5, 80, 17, 11],
  [1, 250, 2, 0],
  [3, 120, 0.4, 0],
  [2, 1000, 5, 3, true],
  [1, 2000, 1, 0, true],
];

/** Pair, dollars in it, and since how many days. */
const inPairs: [pairID: number, dollars: number, from: number, isDemo: boolean][] = [
  [1, 900, 24, false],
  [2, 400, 13, false],
  [1, 3500, 20, true],
  [2, 1200, 9, true],
];

/** One customer has sold short in both ways, for real and to practise; another has yet to begin. */
export function addTraders(world: World) {
  const customer = world.customerByEmail('trader@example.com');
  const beginner = world.customerByEmail('beginner@example.com');
  if (!customer || !beginner) return;
  const now = world.clock.now();
  // Sixty days is further back than the oldest position, 41 days, so the money is there before a
  // stake is taken.
  const deposit = { account: 'available', kind: 'deposit', note: 'Wire transfer', at: now - 60 * day };
  world.ledger.post({ ...deposit, customerID: customer.ID, asset: 'USD', amount: 6500 });
  world.ledger.post({ ...deposit, customerID: customer.ID, asset: 'BTC', amount: 0.02 });
  world.ledger.post({ ...deposit, customerID: beginner.ID, asset: 'USD', amount: 2500 });

  const bought = (one: Position, repayment: Repayment, at: number) =>
    totalOf(repayment)
      .times(priceOf(world, one.pair, at))
      .dp(2);
  for (const [pairID, own, from, until, isDemo = false] of simple) {
    const pair = pairByID(pairID) as Pair;
    const at = now - from * day;
    const prices = { stopPrice: 0, profitPrice: 0 };
    // Opened with a stop of 0, because widest needs what the order holds and owes, which exists
    // only after open.
    const order = open(world, customer, isDemo, pair, { ...saleFor(world, pair, own, at), ...prices }, at);
    order.stopPrice = widest(world, order);
    const end = now - until * day;
    // An until of 0 leaves the order open.
    if (until) close(world, order, everythingOf(order), bought(order, everythingOf(order), end), end);
  }

  for (const [pairID, dollars, from, isDemo] of inPairs) {
    const pair = pairByID(pairID) as Pair;
    const at = now - from * day;
    const account = accountOf(world, customer, isDemo, pair, at);
    const amount = new BigNumber(dollars);
    transfer(world, account, amount, amount, at);
    borrow(world, account, saleFor(world, pair, dollars / 2, at + day / 2), undefined, at + day / 2);
    const end = at + 6 * day;
    // Interest must be counted up to this moment first, because half copies account.interest.
    countInterest(account, end);
    const half = { amount: account.owed.div(2).dp(8), interest: account.interest.dp(8, BigNumber.ROUND_DOWN) };
    const part = { ...half, fee: half.amount.times(pair.RepayFeeRate).div(100).dp(8) };
    sell(world, account, part, bought(account, part, end), end);
    account.stopPrice = widest(world, account);
    const waiting = saleFor(world, pair, 50, now);
    const price = waiting.price.times(1.09).dp(2);
    // borrow copies the account's stop into the waiting order, so the stop has to be set before.
    // Collateral is worked out again for the raised price: 54,500 when the coin stands at 50,000.
    borrow(world, account, { ...waiting, price, collateral: waiting.amount.times(price).dp(2) }, 'above', now);
  }
}
