import BigNumber from 'bignumber.js';
import type { CollateralPair, CreateOrderRequest } from '../../../api';
import type { ClosingPrices } from '../../../features';
import { t } from '../../../i18n';
import type { FormName } from '../../../store';
import { TradeType } from '../../../tables';
import { ShortSellingCalc, Utils, Validators } from '../../../utils';

/** Empty where nothing is typed. */
export interface SimpleValues extends ClosingPrices {
  /** What the customer puts up: collateral coins, counted in dollars. */
  collateralRequired: string;
}
/** Its history opens the form once more, over this one: each screen has its own. */
export const formOf = (screen: string): FormName<SimpleValues> => `SHORT_SELLING_BASIC_FORM|${screen}`;
export const nothing: SimpleValues = { collateralRequired: '', profitPrice: '', stopPrice: '' };

/** Dollars per coin. */
export interface Prices {
  collateral: number;
  borrow: number;
}

/** The coins that so much collateral can sell short. */
export const coinsFor = (pair: CollateralPair, prices: Prices, collateral: string): number => {
  const coins = ShortSellingCalc.calculateCryptoAmount(pair, collateral, prices.collateral, prices.borrow);
  return Number.isFinite(coins) ? coins : 0;
};

/** An order has its own collateral: what the customer has in the same pair elsewhere is no part of it. */
export const positionOf = (pair: CollateralPair, collateral: string): CollateralPair => ({
  ...pair,
  CollateralBalance: Utils.formatCollateralToServer(collateral || 0),
  BorrowBalance: 0,
  InterestBalance: 0,
  PNLAmount: 0,
  CollateralPendingBalance: 0,
  BorrowPendingBalance: 0,
  MinOpenBorrowTransaction: undefined,
  MaxOpenBorrowTransaction: undefined,
});

/** What is wrong with the collateral, in words. */
export function collateralError(typed: string, pair: CollateralPair, available: number): string | undefined {
  if (Validators.requiredAmount(typed)) return t('validator.required');
  const money = (amount: number) => `${Utils.formatMoneyByLocale(amount)} ${pair.Collateral.Symbol}`;
  const min = pair.MinTradeValue ?? 0;
  if (new BigNumber(typed).lt(min)) return t('short_selling.min_borrow_validate', { min: money(min) });
  if (!new BigNumber(typed).lte(available)) return t('short_selling.max_borrow_validate', { max: money(available) });
  return undefined;
}

export function requestOf(
  values: SimpleValues,
  pair: CollateralPair,
  prices: Prices,
  isTrial: boolean,
): CreateOrderRequest {
  const coins = new BigNumber(coinsFor(pair, prices, values.collateralRequired));
  const worth = coins.times(prices.borrow).div(prices.collateral).dp(2, BigNumber.ROUND_HALF_UP);
  return {
    CollateralPairID: pair.ID,
    CollateralAmount: Utils.formatCollateralToServer(worth),
    BorrowAmount: Utils.formatCollateralToServer(coins),
    BorrowFeeAmount: Utils.formatCollateralToServer(coins.times(pair.BorrowFeeRate ?? 0).div(100)),
    StopPrice: Number(values.stopPrice) || 0,
    ProfitPrice: Number(values.profitPrice) || 0,
    TradeType: TradeType.MARKET,
    // To the cent what was typed, however the worth of the coins is rounded.
    FiatCollateralAmount: Utils.formatCollateralToServer(values.collateralRequired),
    Trial: isTrial,
  };
}
