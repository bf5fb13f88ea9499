import BigNumber from 'bignumber.js';
import { second } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import {
  type Account,
  bookOf,
  countInterest,
  heldBy,
  isSecured,
  type Movement,
  type Order,
  type Position,
  priceOf,
} from './book.ts';
import { close, everythingOf, pendingOf, sell, sellShort, totalOf } from './trades.ts';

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

/** Sells what has waited for its price, unless the collateral that it counted on has been used or taken out meanwhile. */
function fill(world: World, account: Account, order: Movement, at: number) {
  if (!isSecured(world, account, order.amount, order.expectedPrice)) {
    order.state = 'cancelled';
    return;
  }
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

/** The second from which on something holds that didn't at first, and does at last. */
function firstMoment(from: number, to: number, holds: (at: number) => boolean): number {
  let [before, after] = [from, to];
  while (after - before > second) {
    const middle = before + Math.ceil((after - before) / 2 / second) * second;
    if (middle >= after) break;
    if (holds(middle)) after = middle;
    else before = middle;
  }
  return after;
}

/**
 * Goes through the prices since somebody last looked: each second, or fewer moments when that is long ago. What happens
 * between two of them happens in its second, at the price of then.
 */
function watch(world: World, one: Account | Order) {
  const now = world.clock.now();
  const step = Math.max(second, Math.ceil((now - one.watchedUntil) / 200 / second) * second);
  let limits = limitsOf(world, one);
  let pending = 'movements' in one ? pendingOf(one) : [];
  const priceAt = (at: number) => priceOf(world, one.pair, at).toNumber();
  const reachedAt = (price: number) =>
    pending.filter(({ isAbove, expectedPrice }) => (isAbove ? expectedPrice.lte(price) : expectedPrice.gte(price)));
  const isLimit = (price: number) => price >= limits.above || price <= limits.below;
  const isMet = (at: number) => {
    const price = priceAt(at);
    return isLimit(price) || reachedAt(price).length > 0;
  };

  let last = one.watchedUntil;
  for (let next = last; next <= now; next = last === now ? now + 1 : Math.min(last + step, now)) {
    if (one.owed.isZero() && pending.length === 0) break;
    const isSomething = isMet(next);
    last = isSomething ? firstMoment(last, next, isMet) : next;
    if (!isSomething) continue;
    const price = priceAt(last);
    for (const order of reachedAt(price)) fill(world, one as Account, order, last);
    if ('movements' in one) pending = pendingOf(one);
    limits = limitsOf(world, one);
    if (!isLimit(price)) continue;
    closeAt(world, one, last);
    limits = limitsOf(world, one);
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
