import BigNumber from 'bignumber.js';
import type { BorrowRequest, CollateralPair } from '../../../../api';
import type { ClosingPrices } from '../../../../features';
import { t } from '../../../../i18n';
import type { FormName } from '../../../../store';
import { TradeType } from '../../../../tables';
import { type Amount, ShortSellingCalc, Utils, Validators } from '../../../../utils';

/** Empty where nothing is typed. */
export interface ShortValues extends ClosingPrices {
  /** Coins. */
  borrowAmount: string;
  /** What secures them: each follows the other. */
  collateralRequired: string;
  /** At which the order opens, where that isn't now. */
  expectedPrice: string;
}
/** Each mode has values of its own: nothing that was typed to practise stands under real money. */
export const formOf = (screen: string, isTrial: boolean): FormName<ShortValues> =>
  `CRYPTO_SHORT_FORM|${screen}|${isTrial}`;
export const nothing: ShortValues = {
  borrowAmount: '',
  collateralRequired: '',
  expectedPrice: '',
  profitPrice: '',
  stopPrice: '',
};

/** Dollars per coin. */
export interface Prices {
  collateral: number;
  /** Of the borrowed coin, now. */
  market: number;
  /** The same, or the one that is waited for: by it everything is worked out. */
  borrow: number;
}

const isAmount = (value: BigNumber) => value.isFinite() && value.gt(0);
const text = (value: BigNumber) => (isAmount(value) ? value.toFixed() : '');
const margin = (pair: CollateralPair) => new BigNumber(pair.LtvRate ?? Number.NaN).div(100).minus(1);

/** The collateral that so many coins need. */
export const collateralFor = (pair: CollateralPair, prices: Prices, coins: Amount): string =>
  text(
    new BigNumber(ShortSellingCalc.getCollateralRequired(pair, prices.collateral, prices.borrow, coins)).dp(
      2,
      BigNumber.ROUND_HALF_UP,
    ),
  );

/** The coins that so much collateral can secure: never a hair more than it can. */
export const coinsFor = (pair: CollateralPair, prices: Prices, collateral: Amount): string =>
  text(
    new BigNumber(collateral || 0)
      .times(prices.collateral)
      .div(margin(pair))
      .div(prices.borrow)
      .dp(8, BigNumber.ROUND_DOWN),
  );

/** All the coins that can still be sold short, in whole units; nothing when there are none. */
export const mostCoins = (pair: CollateralPair, prices: Prices): string =>
  text(
    new BigNumber(ShortSellingCalc.calculateMaxBorrow(pair, prices.collateral, prices.borrow))
      .dp(0, BigNumber.ROUND_DOWN)
      .div(1e8),
  );

/** What is wrong with the number of coins, in words. */
export function amountError(typed: string, pair: CollateralPair, prices: Prices): string | undefined {
  if (Validators.requiredAmount(typed)) return t('validator.required');
  const coins = new BigNumber(typed);
  const inCoins = (amount: Amount) => Utils.formatCoins(amount, pair.BorrowCollateral.Symbol, 8);
  const min = Utils.calculateMinBorrow(pair, prices.collateral, prices.borrow);
  if (coins.lt(min)) return t('short_selling.min_borrow_validate', { min: inCoins(min) });
  const max = mostCoins(pair, prices) || 0;
  if (coins.gt(max)) return t('short_selling.max_borrow_validate', { max: inCoins(max) });
  if (
    coins
      .times(prices.borrow)
      .div(prices.collateral)
      .gt(pair.MaxTradeValue ?? Number.NaN)
  ) {
    return t('short_selling.max_trade', { limit: Utils.formatMoneyByLocale(pair.MaxTradeValue) });
  }
  const cap = Utils.collateralAmount(pair.AvailableBalance);
  if (coins.gt(cap)) return t('short_selling.reach_cap_amount', { available_balance: inCoins(cap) });
  return undefined;
}

/** What is wrong with the price that is waited for, in words. */
export function expectedPriceError(typed: string, pair: CollateralPair, market: number): string | undefined {
  if (Validators.requiredAmount(typed)) return t('validator.required');
  const price = new BigNumber(typed);
  const money = Utils.formatMoneyByLocale;
  const lowest = ShortSellingCalc.getMinLimitPrice(market, pair.LimitPickPriceRate);
  if (price.lt(lowest)) return t('short_selling.min_limit_price', { min_limit: money(lowest) });
  const highest = ShortSellingCalc.getMaxLimitPrice(market, pair.LimitPickPriceRate);
  if (price.gt(highest)) return t('short_selling.max_limit_price', { max_limit: money(highest) });
  const owed = [pair.BorrowBalance, pair.InterestBalance, pair.BorrowPendingBalance].some((part) => Number(part) > 0);
  const max = owed ? ShortSellingCalc.calculateMaxPrice(pair) : Number.POSITIVE_INFINITY;
  return price.gt(max) ? t('validator.max', { max: money(max) }) : undefined;
}

function tradeTypeOf(expectedPrice: string, market: number) {
  if (!expectedPrice) return TradeType.MARKET;
  return new BigNumber(expectedPrice).gt(market) ? TradeType.HIGH : TradeType.LOW;
}

export function requestOf(values: ShortValues, pair: CollateralPair, prices: Prices, isTrial: boolean): BorrowRequest {
  const coins = new BigNumber(values.borrowAmount);
  return {
    CollateralPairID: pair.ID,
    CollateralAmount: Utils.formatCollateralToServer(coins.times(prices.borrow).div(prices.collateral)),
    BorrowAmount: Utils.formatCollateralToServer(coins),
    BorrowFeeAmount: Utils.formatCollateralToServer(coins.times(pair.BorrowFeeRate ?? 0).div(100)),
    StopPrice: Number(values.stopPrice) || 0,
    ProfitPrice: Number(values.profitPrice) || 0,
    TradeType: tradeTypeOf(values.expectedPrice, prices.market),
    Trial: isTrial,
  };
}
