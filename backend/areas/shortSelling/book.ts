import BigNumber from 'bignumber.js';
import { Ledger } from '../../ledger.ts';
import { day, isoDay, second } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { withdrawable } from '../withdrawals/holds.ts';
import type { Pair } from './offer.ts';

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

export const none = new BigNumber(0);

interface Book {
  accounts: Account[];
  orders: Order[];
  lastID: number;
}
export const bookOf = (world: World) =>
  world.keep<Book>('shortSelling', () => ({ accounts: [], orders: [], lastID: 71_300 }));
export const nextID = (world: World) => {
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

export const referenceOf = (one: Position) => ('movements' in one ? `short-pair-${one.id}` : `short-${one.id}`);

/** The collateral that a position holds. */
export function heldBy(world: World, one: Position): BigNumber {
  const entries = ledgerOf(world, one.customerID, one.isDemo).of(one.customerID, {
    account: 'short',
    asset: one.pair.margin,
    reference: referenceOf(one),
  });
  return BigNumber.sum(0, ...entries.map(({ amount }) => amount));
}

export function changeHeld(world: World, one: Position, amount: BigNumber, kind: string, at: number) {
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
    const date = isoDay(from);
    if (grown.gt(0)) one.days.set(date, (one.days.get(date) ?? none).plus(grown));
    one.interest = one.interest.plus(grown);
    one.countedUntil = until;
  }
}

export function positionOf(customerID: number, isDemo: boolean, pair: Pair, id: number, at: number): Position {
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

/** Collateral to debt, in percent; 0 while nothing is owed. */
export function rateOf(world: World, one: Position): number {
  const debt = one.owed.plus(one.interest).times(priceOf(world, one.pair));
  return debt.gt(0) ? heldBy(world, one).times(100).div(debt).dp(2).toNumber() : 0;
}

/** Whether the collateral of a pair covers another sale at this price, beside all that is owed already. */
export function isSecured(world: World, account: Account, amount: BigNumber, price: BigNumber): boolean {
  const { owed, pair } = account;
  const free = heldBy(world, account).minus(owed.times(price).times(pair.LtvRate).div(100));
  const room = free.div(pair.LtvRate / 100 - 1).div(price);
  // The price may have moved a little since the customer saw it.
  return amount.lte(room.times(1.01));
}
