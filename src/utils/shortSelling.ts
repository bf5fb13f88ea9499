import BigNumber from 'bignumber.js';
import type { TextKey } from '../i18n';
import { type Amount, COIN, DOWN, decimal, decimalOrZero, HALF_UP, sum } from './decimal';
import { convertStringNumber } from './typedNumber';
import type { FieldValidator } from './validators';

interface OpenBorrow {
  RequestBorrowPrice?: Amount;
}

/** What is read here of a collateral coin and the coin that is borrowed against it. Balances are units of 10^-8 coin. */
export interface ShortSellingPair {
  CollateralBalance?: Amount;
  BorrowBalance?: Amount;
  InterestBalance?: Amount;
  PNLAmount?: Amount;
  CollateralPendingBalance?: Amount;
  BorrowPendingBalance?: Amount;
  /** Percent, like all rates here. */
  LtvRate?: Amount;
  SafePriceRate?: Amount;
  BorrowFeeRate?: Amount;
  RepayFeeRate?: Amount;
  LiqRate?: Amount;
  /** Collateral coins. */
  MinTradeValue?: Amount;
  /** The coin that is borrowed, with its price in dollars. */
  BorrowCollateral?: { Value?: Amount } | null;
  MinOpenBorrowTransaction?: OpenBorrow | null;
  MaxOpenBorrowTransaction?: OpenBorrow | null;
}

const percent = (rate: Amount) => decimal(rate).div(100);
const orNothing = (value: Amount) => decimalOrZero(value ?? 0);
const coins = (units: Amount) => orNothing(units).div(COIN);
/** The borrowed coin's price in collateral coins: the unit of stop-loss and take-profit prices. */
const pairPrice = (collateralPrice: Amount, borrowPrice: Amount) => decimal(borrowPrice).div(decimal(collateralPrice));

/** The free collateral of a pair in dollars. */
export function calculateAvailableBalanceShort(pair: ShortSellingPair, collateralPrice: Amount, borrowPrice: Amount) {
  const held = decimal(pair.CollateralBalance).times(decimal(collateralPrice));
  const bound = decimal(pair.BorrowBalance).times(decimal(borrowPrice)).times(percent(pair.LtvRate));
  const free = held.minus(bound).div(COIN).dp(2, DOWN);
  return free.lt(0) ? 0 : free.toNumber();
}

/** The same in collateral coins, to the last of them: a dollar coin is not quite a dollar. */
export function calculateFreeCollateral(pair: ShortSellingPair, collateralPrice: Amount, borrowPrice: Amount): number {
  const bound = decimal(pair.BorrowBalance).times(pairPrice(collateralPrice, borrowPrice)).times(percent(pair.LtvRate));
  const free = decimal(pair.CollateralBalance).minus(bound).dp(0, DOWN).div(COIN);
  return free.lt(0) ? 0 : free.toNumber();
}

/** The fewest coins that can be borrowed. */
export const calculateMinBorrow = (pair: ShortSellingPair, collateralPrice: Amount, borrowPrice: Amount): number =>
  decimal(pair.MinTradeValue).div(decimal(borrowPrice)).times(decimal(collateralPrice)).dp(8, HALF_UP).toNumber();

/** Refuses an amount of borrowed coins that is worth more than `max` collateral coins. */
export const validateMaxTrade =
  (max: Amount, collateralPrice: Amount, borrowPrice: Amount, messageKey: TextKey): FieldValidator =>
  (value) => {
    const coins = decimal(convertStringNumber(value) as Amount);
    return coins.times(pairPrice(collateralPrice, borrowPrice)).gt(decimal(max)) ? messageKey : undefined;
  };

/** The lowest stop-loss price. */
export const calculateMinStopPrice = (pair: ShortSellingPair, collateralPrice: Amount, borrowPrice: Amount): number =>
  pairPrice(collateralPrice, borrowPrice).times(percent(pair.SafePriceRate).plus(1)).dp(2, DOWN).toNumber();

/** The highest stop-loss price: where the position, grown by `amount` coins, would be liquidated. */
export function calculateMaxStopPrice(
  pair: ShortSellingPair,
  collateralPrice: Amount,
  borrowPrice: Amount,
  amount: Amount = 0,
): number {
  const price = pairPrice(collateralPrice, borrowPrice);
  const sold = decimalOrZero(amount);
  const held = coins(pair.CollateralBalance).plus(sold.times(price)).times(decimal(collateralPrice));
  const fee = sold.times(percent(pair.BorrowFeeRate));
  const owed = coins(pair.BorrowBalance).plus(coins(pair.InterestBalance)).plus(sold).plus(fee);
  return held.div(owed).div(percent(pair.LiqRate)).dp(2, DOWN).toNumber();
}

/** The highest take-profit price. Prices that are 0 don't exist. */
export function calculateMaxProfitPrice(
  pair: ShortSellingPair,
  collateralPrice: Amount,
  borrowPrice: Amount,
  marketPrice: Amount = 0,
): number {
  const open = [pair.MinOpenBorrowTransaction, pair.MaxOpenBorrowTransaction].map((one) => one?.RequestBorrowPrice);
  const others = [marketPrice, ...open].map(orNothing).filter((price) => !price.isZero());
  const lowest = BigNumber.min(pairPrice(collateralPrice, borrowPrice), ...others);
  return lowest.times(decimal(1).minus(percent(pair.SafePriceRate))).toNumber();
}

/** What the position, grown by `amount` coins, gives when it closes at the `target` price: collateral coins. */
export function calculateExpectedLoss(
  pair: ShortSellingPair,
  collateralPrice: Amount,
  price: Amount,
  amount: Amount,
  target: Amount,
): number {
  const now = pairPrice(collateralPrice, price);
  const then = orNothing(target);
  const sold = orNothing(amount);
  const owed = coins(pair.BorrowBalance).plus(coins(pair.InterestBalance));
  const toBuy = sold.times(percent(pair.BorrowFeeRate).plus(1)).plus(coins(pair.BorrowPendingBalance));
  return sum(
    coins(pair.PNLAmount),
    owed.times(now.minus(then)),
    sold.times(now),
    coins(pair.CollateralPendingBalance),
    toBuy.times(then).negated(),
  ).toNumber();
}

/**
 * How a repayment is used, in coins: interest first, then principal with its fee. The server gets each part in whole
 * units: so that they add up to the amount, the principal is rounded here, and the fee is the rest.
 */
export function calculateShortRepay(amount: Amount, pair: ShortSellingPair) {
  const repaid = decimalOrZero(amount);
  const interest = BigNumber.min(repaid, coins(pair.InterestBalance));
  const rest = repaid.minus(interest);
  const owed = coins(pair.BorrowBalance);
  const feeRate = percent(pair.RepayFeeRate);
  let principal = decimal(0);
  let fee = decimal(0);
  if (rest.gt(owed)) {
    principal = owed;
    fee = owed.times(feeRate);
  } else if (rest.gt(0)) {
    principal = rest.div(feeRate.plus(1)).dp(8, HALF_UP);
    fee = rest.minus(principal);
  }
  return { paidInterest: interest.toNumber(), paidPrinciple: principal.toNumber(), paidFee: fee.toNumber() };
}

/** The principal that is left, in units of 10^-8 coin. */
export const calculateRemainBorrowBalance = (borrowBalance: Amount, paidPrinciple: Amount): number =>
  decimal(borrowBalance).minus(decimal(paidPrinciple).times(COIN)).toNumber();

/** The highest of the prices that a new one is measured by. */
export const getMaxPrice = (
  pair: ShortSellingPair,
  collateralPrice: Amount,
  borrowPrice: Amount,
  marketPrice: Amount = 0,
): number =>
  BigNumber.max(
    orNothing(pair.MinOpenBorrowTransaction?.RequestBorrowPrice),
    orNothing(pair.MaxOpenBorrowTransaction?.RequestBorrowPrice),
    pairPrice(collateralPrice, borrowPrice),
    orNothing(marketPrice),
  ).toNumber();

/** Profit and loss at a price, in units of 10^-8. */
export const calculatePNL = (pair: ShortSellingPair, price: Amount): number =>
  decimal(pair.BorrowCollateral?.Value)
    .minus(decimal(price))
    .times(sum(pair.BorrowBalance, pair.InterestBalance))
    .plus(orNothing(pair.PNLAmount))
    .toNumber();
