import BigNumber from 'bignumber.js';
import { Ledger } from '../../ledger.ts';
import type { Customer, World } from '../../world.ts';
import { withdrawable } from '../withdrawals/holds.ts';
import type { Pair } from './offer.ts';

const second = 1000;
const day = 86_400 * second;
/** Interest is worked out anew this often. */
const interestEvery = 5 * second;

/** A debt of coins, and the collateral that secures it. Amounts are coins. */
export interface Position {
  id: number;
  customerID: number;
  isDemo: boolean;
  pair: Pair;
  openedAt: number;
  /** What was borrowed and the fees of it. */
  owed: BigNumber;
  interest: BigNumber;
  /** Interest is counted up to here. */
  countedUntil: number;
  /** The interest of each day. */
  days: Map<string, BigNumber>;
  /** Prices in the collateral coin; 0 when there is none. */
  stopPrice: number;
  profitPrice: number;
  /** What sales have brought in since nothing was owed, less what buying back has cost: collateral coins. */
  result: BigNumber;
  /** Prices were looked at up to here. */
  watchedUntil: number;
}

/** What somebody has in one pair of the advanced mode. Its number is the pair's. */
export interface Account extends Position {
  movements: Movement[];
}

/** A simple order: a position of its own. */
export interface Order extends Position {
  isDone: boolean;
  amount: BigNumber;
  fee: BigNumber;
  price: BigNumber;
  /** Collateral coins: what the customer put up, and what the sale brought. */
  own: BigNumber;
  sold: BigNumber;
}

/** An entry of the history of a pair. */
export interface Movement {
  id: number;
  /** 1 and 2 bring dollars in and out, 3 sells short, 5 repays with coins, 6 buys back with collateral. */
  type: 1 | 2 | 3 | 5 | 6;
  at: number;
  /** Of a short sale: it waits for its price, or it is done. */
  state: 'pending' | 'done' | 'cancelled';
  /** Whether the price has to rise to the expected one. */
  isAbove?: boolean;
  /** At which the position is to close, should it begin with this order. */
  closes?: Pick<Position, 'stopPrice' | 'profitPrice'>;
  amount: BigNumber;
  fee: BigNumber;
  interest: BigNumber;
  collateral: BigNumber;
  expectedPrice: BigNumber;
  price: BigNumber;
}

const none = new BigNumber(0);
const least = (...amounts: BigNumber.Value[]) => BigNumber.min(...amounts);

interface Book {
  accounts: Account[];
  orders: Order[];
  lastID: number;
}
const bookOf = (world: World) => world.keep<Book>('shortSelling', () => ({ accounts: [], orders: [], lastID: 71_300 }));
const nextID = (world: World) => {
  const book = bookOf(world);
  book.lastID += 1;
  return book.lastID;
};

const ofMode =
  ({ ID }: Customer, isDemo: boolean) =>
  (one: Position) =>
    one.customerID === ID && one.isDemo === isDemo;
export const accountsOf = (world: World, customer: Customer, isDemo: boolean) =>
  bookOf(world).accounts.filter(ofMode(customer, isDemo));
/** The newest first. */
export const ordersOf = (world: World, customer: Customer, isDemo: boolean) =>
  bookOf(world).orders.filter(ofMode(customer, isDemo)).reverse();
export const orderByID = (world: World, customer: Customer, id: string | undefined) =>
  bookOf(world).orders.find((one) => one.customerID === customer.ID && String(one.id) === id);

const demoDollars = 10_000;

/** Practice money has a ledger of its own: nothing of it can reach a real balance. */
function ledgerOf(world: World, customerID: number, isDemo: boolean): Ledger {
  if (!isDemo) return world.ledger;
  const ledger = world.keep('shortSellingDemo', () => new Ledger(world.clock));
  if (ledger.of(customerID).length === 0) {
    ledger.post({ customerID, asset: 'USD', account: 'available', amount: demoDollars, kind: 'gift', at: 0 });
  }
  return ledger;
}

/** The dollars that can be put into a position. */
export const dollarsOf = (world: World, customer: Customer, isDemo: boolean): BigNumber =>
  isDemo ? ledgerOf(world, customer.ID, true).balance(customer.ID) : withdrawable(world, customer);

const referenceOf = (one: Position) => ('movements' in one ? `short-pair-${one.id}` : `short-${one.id}`);

/** The collateral that a position holds. */
export function heldBy(world: World, one: Position): BigNumber {
  const entries = ledgerOf(world, one.customerID, one.isDemo).of(one.customerID, {
    account: 'short',
    asset: one.pair.margin,
    reference: referenceOf(one),
  });
  return BigNumber.sum(0, ...entries.map(({ amount }) => amount));
}

function changeHeld(world: World, one: Position, amount: BigNumber, kind: string, at: number) {
  const { customerID, isDemo, pair } = one;
  const entry = { customerID, asset: pair.margin, account: 'short', reference: referenceOf(one), kind, at };
  if (!amount.isZero()) ledgerOf(world, customerID, isDemo).post({ ...entry, amount });
}

/** Turns dollars of the customer's balance into collateral; negative amounts come back. */
export function fund(world: World, one: Position, dollars: BigNumber, coins: BigNumber, at = world.clock.now()) {
  const { customerID, isDemo } = one;
  const entry = { customerID, asset: 'USD', account: 'available', reference: referenceOf(one), at };
  const kind = 'shortSelling';
  if (!dollars.isZero()) ledgerOf(world, customerID, isDemo).post({ ...entry, kind, amount: dollars.negated() });
  changeHeld(world, one, coins, kind, at);
}

/** What a coin costs in the pair's collateral. */
export const priceOf = (world: World, { margin, borrowed }: Pair, at?: number): BigNumber =>
  new BigNumber(world.prices.of(borrowed, at) ?? Number.NaN).div(world.prices.of(margin, at) ?? Number.NaN);

const growth = ({ owed, pair }: Position, time: number) =>
  owed
    .times(pair.InterestRate)
    .times(time)
    .div(100 * 365 * day);

/** How much of its interest is younger than this. */
export const interestWithin = (one: Position, time: number) => growth(one, time);

/** Counts the interest up to a moment, day by day. */
export function countInterest(one: Position, at: number) {
  const end = Math.floor(at / interestEvery) * interestEvery;
  while (one.countedUntil < end) {
    const from = one.countedUntil;
    const until = Math.min(end, (Math.floor(from / day) + 1) * day);
    const grown = growth(one, until - from);
    const date = new Date(from).toISOString().slice(0, 10);
    if (grown.gt(0)) one.days.set(date, (one.days.get(date) ?? none).plus(grown));
    one.interest = one.interest.plus(grown);
    one.countedUntil = until;
  }
}

function positionOf(customerID: number, isDemo: boolean, pair: Pair, id: number, at: number): Position {
  return {
    id,
    customerID,
    isDemo,
    pair,
    openedAt: at,
    owed: none,
    interest: none,
    countedUntil: Math.floor(at / interestEvery) * interestEvery,
    days: new Map(),
    stopPrice: 0,
    profitPrice: 0,
    result: none,
    watchedUntil: at,
  };
}

/** The customer's account in a pair; it begins with the first question. */
export function accountOf(world: World, customer: Customer, isDemo: boolean, pair: Pair, at = world.clock.now()) {
  const found = accountsOf(world, customer, isDemo).find((one) => one.pair === pair);
  if (found) return found;
  const account: Account = { ...positionOf(customer.ID, isDemo, pair, pair.ID, at), movements: [] };
  bookOf(world).accounts.push(account);
  return account;
}

/** Coins that are sold short bring collateral, and are owed with their fee. */
function sellShort(world: World, one: Position, amount: BigNumber, fee: BigNumber, brought: BigNumber, at: number) {
  countInterest(one, at);
  if (one.owed.isZero()) one.result = none;
  one.owed = one.owed.plus(amount).plus(fee);
  one.result = one.result.plus(brought);
  changeHeld(world, one, brought, 'shortSale', at);
}

/** What is paid back, and its fee. */
export interface Repayment {
  amount: BigNumber;
  fee: BigNumber;
  interest: BigNumber;
}
export const totalOf = ({ amount, fee, interest }: Repayment) => BigNumber.sum(amount, fee, interest);

/** A simple order pays its fee on what was borrowed, a pair on what is paid back. */
export const repayFeeOf = (one: Account | Order, amount: BigNumber) =>
  ('isDone' in one ? one.amount : amount).times(one.pair.RepayFeeRate).div(100);

/** Everything that a position owes, to the last unit on the wire. */
export const everythingOf = (one: Account | Order): Repayment => ({
  amount: one.owed,
  interest: one.interest.dp(8, BigNumber.ROUND_DOWN),
  fee: repayFeeOf(one, one.owed),
});

function repaid(one: Position, { amount, interest }: Repayment, cost: BigNumber, at: number) {
  countInterest(one, at);
  one.owed = BigNumber.max(one.owed.minus(amount), 0);
  // What grew while the last repayment was under way is not asked for.
  one.interest = one.owed.isZero() ? none : BigNumber.max(one.interest.minus(interest), 0);
  one.result = one.result.minus(cost);
  if (one.owed.isZero() && 'movements' in one) Object.assign(one, { stopPrice: 0, profitPrice: 0 });
}

/** Buys coins back with collateral. */
function buyBack(world: World, one: Position, repayment: Repayment, asked: BigNumber, at: number): BigNumber {
  const cost = least(asked, heldBy(world, one));
  changeHeld(world, one, cost.negated(), 'shortRepayment', at);
  repaid(one, repayment, cost, at);
  return cost;
}

const movement = (world: World, type: Movement['type'], at: number, more: Partial<Movement>): Movement => ({
  id: nextID(world),
  type,
  at,
  state: 'done',
  amount: none,
  fee: none,
  interest: none,
  collateral: none,
  expectedPrice: none,
  price: none,
  ...more,
});

/** Dollars into a pair, or out of it when they are negative. */
export function transfer(world: World, account: Account, dollars: BigNumber, coins: BigNumber, at = world.clock.now()) {
  fund(world, account, dollars, coins, at);
  const type = coins.lt(0) ? 2 : 1;
  if (!coins.isZero()) account.movements.push(movement(world, type, at, { collateral: coins.abs() }));
}

export interface ShortSale {
  amount: BigNumber;
  fee: BigNumber;
  collateral: BigNumber;
  price: BigNumber;
}

/** Sells coins short in a pair, at once or when their price gets there. */
export function borrow(
  world: World,
  account: Account,
  { price, ...sale }: ShortSale,
  waits?: 'above' | 'below',
  at = world.clock.now(),
) {
  if (waits) {
    const isAbove = waits === 'above';
    const { stopPrice, profitPrice } = account;
    const closes = { stopPrice, profitPrice };
    const pending = { ...sale, expectedPrice: price, isAbove, closes, state: 'pending' as const };
    account.movements.push(movement(world, 3, at, pending));
    account.watchedUntil = at;
    return;
  }
  sellShort(world, account, sale.amount, sale.fee, sale.collateral, at);
  account.movements.push(movement(world, 3, at, { ...sale, price, expectedPrice: price }));
  account.watchedUntil = at;
}

export const pendingOf = ({ movements }: Account) => movements.filter(({ state }) => state === 'pending');

/** Pays a pair's debt with the pair's own collateral. */
export function sell(world: World, account: Account, repayment: Repayment, cost: BigNumber, at = world.clock.now()) {
  const collateral = buyBack(world, account, repayment, cost, at);
  account.movements.push(movement(world, 6, at, { ...repayment, collateral }));
}

/** Pays a pair's debt with coins that the customer has. */
export function repay(world: World, account: Account, repayment: Repayment, at = world.clock.now()) {
  const { customerID, pair } = account;
  const coins = totalOf(repayment);
  const entry = { customerID, asset: pair.borrowed, account: 'available', reference: referenceOf(account), at };
  world.ledger.post({ ...entry, kind: 'shortRepayment', amount: coins.negated() });
  const collateral = coins.times(priceOf(world, pair, at)).dp(8);
  repaid(account, repayment, collateral, at);
  account.movements.push(movement(world, 5, at, { ...repayment, collateral }));
}

export interface SimpleOrder extends ShortSale {
  own: BigNumber;
  stopPrice: number;
  profitPrice: number;
}

/** Opens a simple order: the customer's dollars secure it. */
export function open(
  world: World,
  customer: Customer,
  isDemo: boolean,
  pair: Pair,
  { amount, fee, collateral, price, own, stopPrice, profitPrice }: SimpleOrder,
  at = world.clock.now(),
): Order {
  const order: Order = {
    ...positionOf(customer.ID, isDemo, pair, nextID(world), at),
    isDone: false,
    amount,
    fee,
    price,
    own,
    sold: collateral,
    stopPrice,
    profitPrice,
  };
  bookOf(world).orders.push(order);
  fund(world, order, own, own, at);
  sellShort(world, order, amount, fee, collateral, at);
  return order;
}

/** Ends a simple order: what its collateral still holds after buying back goes to the customer's dollars. */
export function close(world: World, order: Order, repayment: Repayment, cost: BigNumber, at = world.clock.now()) {
  buyBack(world, order, repayment, cost, at);
  const left = heldBy(world, order);
  fund(world, order, left.negated(), left.negated(), at);
  order.isDone = true;
}

/** Collateral to debt, in percent; 0 while nothing is owed. */
export function rateOf(world: World, one: Position): number {
  const debt = one.owed.plus(one.interest).times(priceOf(world, one.pair));
  return debt.gt(0) ? heldBy(world, one).times(100).div(debt).dp(2).toNumber() : 0;
}

/** Buys everything back at the price of a moment, because that price had been reached. */
function closeAt(world: World, one: Account | Order, at: number) {
  countInterest(one, at);
  const all = everythingOf(one);
  const cost = totalOf(all)
    .times(priceOf(world, one.pair, at))
    .dp(2, BigNumber.ROUND_HALF_UP);
  if ('movements' in one) sell(world, one, all, cost, at);
  else close(world, one, all, cost, at);
}

function fill(world: World, account: Account, order: Movement, at: number) {
  if (account.owed.isZero()) Object.assign(account, order.closes);
  sellShort(world, account, order.amount, order.fee, order.collateral, at);
  Object.assign(order, { state: 'done', at, price: order.expectedPrice });
}

/** From which prices on a position is closed: its own ones, or what its collateral can just pay. */
function limitsOf(world: World, one: Position) {
  if (one.owed.isZero()) return { above: Number.POSITIVE_INFINITY, below: 0 };
  const last = heldBy(world, one).times(100).div(one.owed.plus(one.interest).times(one.pair.LiqRate)).toNumber();
  return { above: Math.min(one.stopPrice || Number.POSITIVE_INFINITY, last), below: one.profitPrice };
}

/** Goes through the prices since somebody last looked: each second, or fewer moments when that is long ago. */
function watch(world: World, one: Account | Order) {
  const now = world.clock.now();
  const step = Math.max(second, Math.ceil((now - one.watchedUntil) / 200 / second) * second);
  let limits = limitsOf(world, one);
  let pending = 'movements' in one ? pendingOf(one) : [];
  for (let at = one.watchedUntil; at <= now; at = at === now ? now + 1 : Math.min(at + step, now)) {
    if (one.owed.isZero() && pending.length === 0) break;
    const price = priceOf(world, one.pair, at).toNumber();
    const reached = pending.filter(({ isAbove, expectedPrice }) =>
      isAbove ? expectedPrice.lte(price) : expectedPrice.gte(price),
    );
    for (const order of reached) fill(world, one as Account, order, at);
    if (reached.length > 0) {
      pending = pendingOf(one as Account);
      limits = limitsOf(world, one);
    }
    if (price >= limits.above || price <= limits.below) {
      closeAt(world, one, at);
      limits = limitsOf(world, one);
    }
  }
  one.watchedUntil = now;
  countInterest(one, now);
}

/** Does what time and prices have done to the customer's positions. */
export function moveOn(world: World, { ID }: Customer) {
  const { accounts, orders } = bookOf(world);
  const mine = [...accounts, ...orders.filter(({ isDone }) => !isDone)].filter(({ customerID }) => customerID === ID);
  for (const one of mine) watch(world, one);
}
