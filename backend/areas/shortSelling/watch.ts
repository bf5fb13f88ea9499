import BigNumber from 'bignumber.js';
import type { Customer, World } from '../../world.ts';
import {
  type Account,
  bookOf,
  countInterest,
  heldBy,
  type Movement,
  type Order,
  type Position,
  priceOf,
} from './book.ts';
import { close, everythingOf, pendingOf, sell, sellShort, totalOf } from './trades.ts';

const second = 1000;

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
