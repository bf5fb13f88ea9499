import BigNumber from 'bignumber.js';
import type { Customer, World } from '../../world.ts';
import {
  type Account,
  bookOf,
  changeHeld,
  countInterest,
  fund,
  heldBy,
  type Movement,
  nextID,
  none,
  type Order,
  type Position,
  positionOf,
  priceOf,
  referenceOf,
} from './book.ts';
import type { Pair } from './offer.ts';

/** Coins that are sold short bring collateral, and are owed with their fee. */
export function sellShort(
  world: World,
  one: Position,
  amount: BigNumber,
  fee: BigNumber,
  brought: BigNumber,
  at: number,
) {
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
  const cost = BigNumber.min(asked, heldBy(world, one));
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
