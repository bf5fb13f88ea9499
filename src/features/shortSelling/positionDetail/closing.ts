import type BigNumber from 'bignumber.js';
import type { CloseOrderRequest } from '../../../api';
import type { CollateralPairOrder } from '../../../tables';
import { type Amount, Utils } from '../../../utils';
import { COIN, decimal, HALF_UP, sum } from '../../../utils/decimal';

type Order = CollateralPairOrder;

const feeOf = ({ BorrowAmount, CollateralPair }: Order) =>
  decimal(CollateralPair.RepayFeeRate).div(100).times(decimal(BorrowAmount));

/** Everything that closing an order takes: coins. */
const dueOf = (order: Order): BigNumber => sum(order.BorrowBalance, feeOf(order), order.InterestBalance ?? 0).div(COIN);

/** The parts of it, so that they add up: what was borrowed, the interest, and the fees of opening and of closing. */
export function partsOf(order: Order) {
  const total = dueOf(order);
  const borrowed = decimal(order.BorrowAmount).div(COIN);
  const interest = decimal(order.InterestBalance ?? 0).div(COIN);
  return { borrowed, interest, fee: total.minus(borrowed).minus(interest), total };
}

/** What that costs at a price: collateral coins, with their cents. */
export const costOf = (order: Order, price: Amount): BigNumber => dueOf(order).times(decimal(price)).dp(2, HALF_UP);

/** Buys everything back. Only for an order and a price that are known. */
export const closeRequest = (order: Order, price: number): CloseOrderRequest => ({
  CollateralAmount: Utils.formatCollateralToServer(costOf(order, price)),
  BorrowAmount: order.BorrowBalance ?? 0,
  BorrowFeeAmount: feeOf(order).toNumber(),
  InterestAmount: order.InterestBalance ?? 0,
});

/**
 * The price to close at: the exchange's, else the one that came with the order. A price that was refused is an old one:
 * no newer has come since, so it isn't sent again.
 */
export function closingPrice(order: Order, live: number, refused?: number): number | undefined {
  if (live > 0 && live !== refused) return live;
  // The coins' values are told in dollars; the price is one in collateral coins.
  const price = decimal(order.BorrowCollateral.Value).div(decimal(order.Collateral.Value)).toNumber();
  return Number.isFinite(price) && price > 0 ? price : undefined;
}
