import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { balanceOf, type Coin, coins, liquidationOf, toUnits } from '../coins.ts';
import { dollars, tell, wordsFor } from '../inbox.ts';
import {
  billOf,
  borrow,
  borrowTerms,
  end,
  interestOf,
  isOpen,
  isRunning,
  type Loan,
  loansOf,
  type Match,
  moveCoins,
  owedOf,
  payBack,
  pledgedFor,
  sum,
} from './book.ts';

const zero = new BigNumber(0);
export const priceOf = (world: World, coin: Coin, at?: number) => world.prices.of(coin.Symbol, at) ?? 0;

/** What selling collateral costs, in percent: the price moves meanwhile. */
export const saleFee = 2;
/** Shown where there is security and nothing to secure. */
const plenty = 1000;

/** Whether the customer's credit line is topped up by itself. */
export const lineOf = (world: World, { ID }: Customer) =>
  world.keep(`creditLine.${ID}`, () => ({ isToppedUp: false, isLow: false }));

/** Every match that runs, with its loan. */
export const runningOf = (world: World, customer: Customer) =>
  loansOf(world, customer).flatMap((loan) => loan.matches.filter(isRunning).map((one) => ({ loan, match: one })));

/** What an open request of the credit line counts on beside its own coins. */
function reservedBy(world: World, { state, isIsolated, amount, lenders, collateral, coin }: Loan): BigNumber {
  if (isIsolated) return zero;
  if (state === 'matching') return sum(lenders.map((lender) => lender.amount));
  const secured = collateral.times(priceOf(world, coin)).times(100).div(coin.LvtPer);
  return BigNumber.max(amount.minus(secured), 0);
}

/**
 * The customer's credit line, in dollars: the coins of the collateral account secure all of its loans together.
 * `capacity` is what they are good for, `limit` the debt at which they are sold.
 */
export function creditLineOf(world: World, customer: Customer) {
  const held = coins
    .map((coin) => ({ coin, worth: balanceOf(world, customer, coin, 'collateral').times(priceOf(world, coin)) }))
    .filter(({ worth }) => worth.gt(0));
  const worth = sum(held.map((one) => one.worth));
  const capacity = sum(held.map((one) => one.worth.times(100).div(one.coin.LvtPer)));
  const limit = sum(held.map((one) => one.worth.times(100).div(liquidationOf(one.coin))));
  const debt = sum(
    runningOf(world, customer)
      .filter(({ match }) => !match.coin)
      .map(({ loan, match }) => owedOf(world, loan, match)),
  );
  const reserved = sum(
    loansOf(world, customer)
      .filter(isOpen)
      .map((loan) => reservedBy(world, loan)),
  );
  const free = capacity.minus(debt).minus(reserved);
  const percent = (part: BigNumber, whole: BigNumber, usual: number) =>
    whole.gt(0) ? part.times(100).div(whole).dp(2, BigNumber.ROUND_HALF_UP).toNumber() : usual;
  return {
    worth,
    capacity,
    limit,
    debt,
    free,
    available: BigNumber.max(free, 0),
    rate: percent(worth, debt, worth.gt(0) ? plenty : 0),
    securedRate: percent(worth, capacity, 150),
    liquidateRate: percent(worth, limit, 120),
  };
}

/** How many coins are good for so many dollars of a loan, in whole units. */
export const coinsFor = (world: World, coin: Coin, dollars: BigNumber) =>
  dollars.times(coin.LvtPer).div(100).div(priceOf(world, coin)).dp(8, BigNumber.ROUND_UP);

/** How much of a coin the credit line can do without, when it has so many dollars to spare. */
export function spareOf(world: World, customer: Customer, coin: Coin, free: BigNumber): BigNumber {
  const most = free.times(coin.LvtPer).div(100).div(priceOf(world, coin)).dp(8, BigNumber.ROUND_DOWN);
  return BigNumber.max(BigNumber.min(balanceOf(world, customer, coin, 'collateral'), most), 0);
}

interface Sale {
  coin: Coin;
  amount: BigNumber;
}

/** The collateral that a match can be paid with: its own, else the loan's coin first and then what is worth most. */
function stockOf(world: World, customer: Customer, loan: Loan, one: Match, at?: number): Sale[] {
  if (one.coin) return [{ coin: one.coin, amount: pledgedFor(world, loan, one) }];
  const worth = ({ coin, amount }: Sale) => amount.times(priceOf(world, coin, at)).toNumber();
  return coins
    .map((coin) => ({ coin, amount: balanceOf(world, customer, coin, 'collateral') }))
    .sort((a, b) => Number(b.coin === loan.coin) - Number(a.coin === loan.coin) || worth(b) - worth(a));
}

/** What would be sold to pay so many dollars. With too little, it is everything, and some is left to pay. */
export function saleOf(world: World, customer: Customer, loan: Loan, one: Match, dollars: BigNumber, at?: number) {
  let left = dollars.times(100 + saleFee).div(100);
  const sales: Sale[] = [];
  for (const { coin, amount } of stockOf(world, customer, loan, one, at)) {
    const price = priceOf(world, coin, at);
    const sold = BigNumber.min(amount, left.div(price).dp(8, BigNumber.ROUND_UP));
    if (!left.gt(0) || !sold.gt(0)) continue;
    sales.push({ coin, amount: sold });
    left = left.minus(sold.times(price));
  }
  return { sales, isEnough: !left.gt(0) };
}

/** Pays a match with its security, whatever it brings. */
export function sell(
  world: World,
  customer: Customer,
  { loan, match }: { loan: Loan; match: Match },
  dollars: BigNumber,
  state: 'repaid' | 'liquidated',
  at = world.clock.now(),
) {
  const { sales } = saleOf(world, customer, loan, match, dollars, at);
  for (const { coin, amount } of sales) {
    moveCoins(world, loan, coin, amount, [match.coin ? match : 'collateral', undefined], at);
    if (coin === (match.coin ?? loan.coin)) match.sold = match.sold.plus(amount);
  }
  end(world, loan, match, state, at);
}

/** The share of its security that a match has, in percent of what is owed. */
export function rateOf(world: World, loan: Loan, one: Match): number {
  const { coin } = one;
  if (!coin || !isRunning(one)) return 0;
  const worth = pledgedFor(world, loan, one).times(priceOf(world, coin));
  return worth
    .times(100)
    .div(owedOf(world, loan, one))
    .dp(2, BigNumber.ROUND_HALF_UP)
    .toNumber();
}

/** Dollars that the security of a match lacks; negative when there is more than enough. */
export function lackOf(world: World, loan: Loan, one: Match, coin: Coin): BigNumber {
  const secured = pledgedFor(world, loan, one).times(priceOf(world, coin)).times(100).div(coin.LvtPer);
  return owedOf(world, loan, one).minus(secured);
}

const loanHistory = 'tarvelle://loan-history';
/** Days after its end on which an unpaid loan is told of again. */
const remindedAfter = [0, 1, 4];

/** Tells of a loan that has to be paid now, once for each of these days. */
function remind(world: World, customer: Customer, { loan, match }: { loan: Loan; match: Match }) {
  const { reminders = 0, dueAt } = match;
  const now = world.clock.now();
  const due = remindedAfter.filter((days) => now >= dueAt + days * day).length;
  if (due <= reminders) return;
  match.reminders = due;
  const { amount, total, late } = billOf(world, loan, match);
  const event = (['loan.done', 'loan.done_1', 'loan.done_2'] as const)[due - 1] ?? 'loan.done_2';
  const values = { amount: dollars(amount), paidAmount: dollars(total), overAmount: dollars(late) };
  tell(world, customer.ID, { about: 'loan', ...wordsFor(event, values), link: loanHistory });
}

/** So many percent above the sale of its security, a loan's customer is warned. */
const warnedWithin = 10;

/** Whether security is nearly too low. Its customer is told when it comes to that, not at each look. */
function warn(world: World, customer: Customer, name: string, rate: number, least: number, wasLow = false): boolean {
  const isLow = rate > least && rate <= least + warnedWithin;
  if (isLow && !wasLow) {
    const values = { crypto: name, collateralPercent: Math.floor(rate), liquidationPercent: Math.round(least) };
    tell(world, customer.ID, { about: 'loan', ...wordsFor('loan.liquidate', values), link: loanHistory });
  }
  return isLow;
}

/** Prices have fallen, or somebody didn't pay: tops up where that was asked for, and sells what is worth too little. */
export function watch(world: World, customer: Customer) {
  const available = (coin: Coin) => balanceOf(world, customer, coin).dp(8, BigNumber.ROUND_DOWN);
  const now = world.clock.now();
  const running = runningOf(world, customer);
  if (running.length === 0) return;
  for (const { loan, match } of running) {
    const { coin, dueAt } = match;
    // Nobody paid in time: that day's prices count, whenever somebody looks.
    if (now > dueAt + overdueFor) {
      sell(world, customer, { loan, match }, owedOf(world, loan, match), 'liquidated', dueAt + overdueFor);
      continue;
    }
    const isTooLow = () => coin !== undefined && rateOf(world, loan, match) <= liquidationOf(coin);
    if (coin && isTooLow() && (match.isToppedUp || loan.isToppedUp)) {
      const wanted = coinsFor(world, coin, lackOf(world, loan, match, coin));
      moveCoins(world, loan, coin, BigNumber.min(available(coin), wanted), ['available', match]);
    }
    if (isTooLow()) {
      sell(world, customer, { loan, match }, owedOf(world, loan, match), 'liquidated');
      continue;
    }
    remind(world, customer, { loan, match });
    if (coin) {
      const rate = rateOf(world, loan, match);
      match.isLow = warn(world, customer, coin.Symbol, rate, liquidationOf(coin), match.isLow);
    }
  }

  const isTooLow = () => {
    const { debt, limit } = creditLineOf(world, customer);
    return debt.gt(0) && debt.gte(limit);
  };
  if (isTooLow() && lineOf(world, customer).isToppedUp) {
    for (const coin of coins) {
      const { free } = creditLineOf(world, customer);
      if (!free.lt(0)) break;
      const amount = BigNumber.min(available(coin), coinsFor(world, coin, free.negated()));
      moveCoins(world, { customerID: customer.ID }, coin, amount, ['available', 'collateral']);
    }
  }
  while (isTooLow()) {
    const next = runningOf(world, customer).find(({ match }) => !match.coin);
    if (!next) break;
    sell(world, customer, next, owedOf(world, next.loan, next.match), 'liquidated');
  }
  const line = lineOf(world, customer);
  const { debt, rate, liquidateRate } = creditLineOf(world, customer);
  line.isLow = debt.gt(0) && warn(world, customer, 'crypto', rate, liquidateRate, line.isLow);
}

/** How long an unpaid loan waits for its customer. */
const overdueFor = 14 * day;

/** The new loan that would pay an old one, with the same security and at the rate of now. */
export function refinancingOf(loan: Loan, one: Match, amount: BigNumber) {
  const { months } = loan;
  const rate = borrowTerms.find(({ terms }) => terms === months)?.rate ?? loan.rate;
  const next = { ...one, amount, at: 0, dueAt: months * 30 * day };
  return { amount, rate, months, interest: interestOf({ ...loan, rate, reward: undefined }, next, next.dueAt) };
}

/** Pays a match by a new loan, which takes over its security. */
export function refinance(world: World, customer: Customer, loan: Loan, one: Match, dollars: BigNumber) {
  const collateral = one.coin ? pledgedFor(world, loan, one) : zero;
  const { amount, rate, months } = refinancingOf(loan, one, dollars);
  payBack(world, loan, one, dollars);
  const security = { coin: one.coin ?? loan.coin, collateral, isIsolated: Boolean(one.coin) };
  borrow(world, customer, { amount, rate, months, ...security, lenders: 1 });
}

/** Whole units: amounts on the wire. */
export const units = (amount: BigNumber) => toUnits(BigNumber.max(amount, 0));
