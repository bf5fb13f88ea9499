import BigNumber from 'bignumber.js';
import type { CollateralPair, RepayRequest } from '../../../../api';
import type { ClosingPrices } from '../../../../features';
import { t } from '../../../../i18n';
import type { FormName } from '../../../../store';
import { type Amount, Utils, Validators } from '../../../../utils';

/** Empty where nothing is typed. */
export interface RepayValues extends ClosingPrices {
  /** Of the borrowed coin. */
  amount: string;
}
/** Each mode has values of its own: nothing that was typed to practise stands under real money. */
export const formOf = (screen: string, isTrial: boolean): FormName<RepayValues> =>
  `SHORT_SELLING_ADVANCE_REPAYMENT_FORM|${screen}|${isTrial}`;

export const nothing: RepayValues = { amount: '', profitPrice: '', stopPrice: '' };

/** By what a repayment is paid. */
export const SOURCE = { PAIR_BALANCE: 'pair_balance', COLLATERAL_BALANCE: 'collateral_balance' } as const;
export type Source = (typeof SOURCE)[keyof typeof SOURCE];

/** Dollars per coin. */
export interface Prices {
  collateral: number;
  borrow: number;
}

const coin = 1e8;
const plain = (value: BigNumber) => (value.gt(0) && value.isFinite() ? value.toFixed() : '');
const units = (amount: Amount) => new BigNumber(amount || 0);

/** How an amount is used, and what becomes of the pair with it. */
export function splitOf(pair: CollateralPair, amount: Amount) {
  const split = Utils.calculateShortRepay(amount || 0, pair);
  // As it goes out: in whole units.
  const total = BigNumber.sum(split.paidInterest, split.paidPrinciple, split.paidFee).dp(8, BigNumber.ROUND_HALF_UP);
  const left = Utils.calculateRemainBorrowBalance(pair.BorrowBalance, split.paidPrinciple);
  return { ...split, total, left, isAll: left === 0 };
}

/** What so many of the borrowed coins cost, in collateral. */
export const costOf = ({ collateral, borrow }: Prices, coins: Amount) =>
  new BigNumber(coins || 0).times(borrow).div(collateral);

/** The borrowed coins that can be paid for: all that the customer has of them, or what the collateral buys. */
export const fundsOf = (pair: CollateralPair, prices: Prices, balance: Amount | undefined): BigNumber =>
  (balance === undefined ? units(pair.CollateralBalance).times(prices.collateral).div(prices.borrow) : units(balance))
    .dp(0, BigNumber.ROUND_DOWN)
    .div(coin);

/** Everything that is owed, or as much of it as there is. */
export function mostOf(pair: CollateralPair, funds: BigNumber): string {
  const { total } = splitOf(pair, funds);
  if (total.lte(funds)) return plain(total);
  // It would pay for the whole principal, but not for the fee of it: a little has to stay open.
  const withoutFee = BigNumber.sum(units(pair.InterestBalance), units(pair.BorrowBalance)).div(coin);
  return plain(BigNumber.min(withoutFee, funds));
}

/** What is wrong with an amount, in words. */
export function amountError(
  typed: string,
  pair: CollateralPair,
  prices: Prices,
  funds: BigNumber,
  source: Source,
): string | undefined {
  if (Validators.requiredAmount(typed)) return t('validator.required');
  const amount = new BigNumber(typed);
  const inCoins = (value: Amount) => Utils.formatCoins(value, pair.BorrowCollateral.Symbol, 8);
  if (source === SOURCE.COLLATERAL_BALANCE) {
    if (funds.isZero()) return t('validator.balance_not_enough');
    return splitOf(pair, amount).total.gt(funds)
      ? t('validator.max', { max: inCoins(mostOf(pair, funds)) })
      : undefined;
  }
  const min = Utils.calculateMinBorrow(pair, prices.collateral, prices.borrow);
  if (amount.lt(min)) return t('validator.min', { min: inCoins(min) });
  const most = mostOf(pair, funds) || 0;
  if (amount.gt(most) || splitOf(pair, amount).total.gt(funds)) {
    return t('short_selling_repayment.max_borrowed', { max_borrowed: inCoins(most) });
  }
  if (costOf(prices, amount).gt(pair.MaxTradeValue ?? Number.NaN)) {
    const limit = Utils.formatMoneyByLocale(pair.MaxTradeValue);
    return t('short_selling_repayment.limit_selling', { limit });
  }
  return undefined;
}

/** The pair as it will be: by that the new prices are judged. */
export function pairAfter(pair: CollateralPair, amount: Amount, cost = new BigNumber(0)): CollateralPair {
  const { paidInterest, left } = splitOf(pair, amount);
  return {
    ...pair,
    InterestBalance: units(pair.InterestBalance).minus(units(paidInterest).times(coin)).toNumber(),
    BorrowBalance: left,
    CollateralBalance: BigNumber.max(units(pair.CollateralBalance).minus(cost.times(coin)), 0).toNumber(),
  };
}

export function requestOf(values: RepayValues, pair: CollateralPair): RepayRequest {
  const { paidInterest, paidPrinciple, paidFee, isAll } = splitOf(pair, values.amount);
  return {
    CollateralPairID: pair.ID,
    BorrowAmount: Utils.formatCollateralToServer(paidPrinciple),
    BorrowFeeAmount: Utils.formatCollateralToServer(paidFee),
    InterestAmount: Utils.formatCollateralToServer(paidInterest),
    StopPrice: isAll ? 0 : Number(values.stopPrice) || 0,
    ProfitPrice: isAll ? 0 : Number(values.profitPrice) || 0,
  };
}
