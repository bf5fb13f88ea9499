/*
 * Turns pairs, positions, orders and movements into the plain objects that answers are made of.
 * Amounts pass through toUnits, while prices stay ordinary numbers. The coin and pair records are
 * nested in the larger ones, and positionRecord supplies the fields that pair accounts and simple
 * orders share. Debt and interest are read as stored, so they are only as fresh as the last count.
 */
import BigNumber from 'bignumber.js';
import type { Call } from '../../api.ts';
import { iso } from '../../time.ts';
import type { World } from '../../world.ts';
import { type Coin, coinBySymbol, coinRecord, toUnits } from '../coins.ts';
import { type Account, heldBy, type Movement, type Order, type Position, priceOf, rateOf } from './book.ts';
import { nameOf, type Pair, poolOf } from './offer.ts';
import { pendingOf } from './trades.ts';

type Headers = Call['headers'];
/**
 * The cast takes for granted that the symbol is a known coin; nothing is checked here.
 */
const coin = (world: World, symbol: string, headers: Headers) =>
  coinRecord(world, coinBySymbol(symbol) as Coin, headers);

const coinsOf = (world: World, { margin, borrowed }: Pair, headers: Headers) => ({
  Collateral: coin(world, margin, headers),
  BorrowCollateral: coin(world, borrowed, headers),
});

/** A pair as everybody sees it. */
export function pairRecord(world: World, pair: Pair, headers: Headers) {
  const { margin: _, borrowed, ...terms } = pair;
  // The terms are spread first, so the fields after them win on equal names. A coin without a
  // price counts as 1, which keeps the division from giving NaN.
  return {
    ...terms,
    ...coinsOf(world, pair, headers),
    Symbol: nameOf(pair),
    AvailableBalance: toUnits(poolOf / (world.prices.of(borrowed) ?? 1)),
    Balance: 100 - pair.ID,
  };
}

/** What both kinds of positions tell. */
const positionRecord = (world: World, one: Position) => ({
  CollateralBalance: toUnits(heldBy(world, one)),
  BorrowBalance: toUnits(one.owed),
  InterestBalance: toUnits(one.interest),
  StopPrice: one.stopPrice,
  ProfitPrice: one.profitPrice,
  CollateralPer: rateOf(world, one),
});

/** What the customer has in a pair. */
export function accountRecord(world: World, account: Account) {
  const pending = pendingOf(account);
  // The leading 0 makes an empty list add up to 0; without it the sum would have no first number
  // and be NaN.
  const sum = (amounts: BigNumber[]) => toUnits(BigNumber.sum(0, ...amounts));
  const byPrice = [...pending]
    .sort((one, other) => one.expectedPrice.comparedTo(other.expectedPrice) ?? 0)
    .map(({ id, expectedPrice }) => ({ ID: id, RequestBorrowPrice: expectedPrice.toNumber() }));
  // What buying the debt back would cost now, without the repayment fee. Right after a sale of
  // 0.01 coins for 500 dollars with a fee of 0.00002, it is 0.01002 times 50,000, or 501, so
  // PNLAmount tells a loss of 1.
  const debt = account.owed.plus(account.interest).times(priceOf(world, account.pair));
  // The lowest and the highest waiting price are the same entry when one order waits, and
  // undefined when none does.
  return {
    CollateralPairID: account.pair.ID,
    ...positionRecord(world, account),
    CollateralPendingBalance: sum(pending.map(({ collateral }) => collateral)),
    BorrowPendingBalance: sum(pending.map(({ amount, fee }) => amount.plus(fee))),
    PNLAmount: toUnits(account.result.minus(debt)),
    MinOpenBorrowTransaction: byPrice[0],
    MaxOpenBorrowTransaction: byPrice.at(-1),
  };
}

/** An entry of a pair's history. */
export function movementRecord(world: World, { pair, id }: Account, one: Movement, headers: Headers) {
  // A waiting sale already has its expectedPrice, but its price keeps the default until fill sets
  // it.
  return {
    ID: one.id,
    Type: one.type,
    Status: { pending: 0, done: 1, cancelled: 2 }[one.state],
    CreatedAt: iso(one.at),
    BorrowCollateralAmount: toUnits(one.amount),
    BorrowCollateralFeeAmount: toUnits(one.fee),
    InterestAmount: toUnits(one.interest),
    CollateralAmount: toUnits(one.collateral),
    RequestBorrowPrice: one.expectedPrice.toNumber(),
    BorrowCollateralPrice: one.price.toNumber(),
    ...coinsOf(world, pair, headers),
    CollateralUserPair: { CollateralPairID: id, CollateralPair: pairRecord(world, pair, headers) },
  };
}

/** A simple order. */
export function orderRecord(world: World, order: Order, headers: Headers) {
  // BorrowAmount and SoldCollateralAmount keep the figures of the opening, while the balances from
  // positionRecord shrink with repayment. The result is told only once the order is done; until
  // then it is 0.
  return {
    ID: order.id,
    Status: order.isDone ? 3 : 1,
    CreatedAt: iso(order.openedAt),
    CollateralPair: pairRecord(world, order.pair, headers),
    ...coinsOf(world, order.pair, headers),
    ...positionRecord(world, order),
    BorrowAmount: toUnits(order.amount),
    BorrowFeeAmount: toUnits(order.fee),
    RequestPrice: order.price.toNumber(),
    FiatCollateralAmount: toUnits(order.own),
    SoldCollateralAmount: toUnits(order.sold),
    PnlCollateralAmount: order.isDone ? toUnits(order.result) : 0,
  };
}
