import BigNumber from 'bignumber.js';
import type { CollateralPair, MarginRequest, RecallMarginRequest } from '../../../../api';
import type { ClosingPrices } from '../../../../features';
import type { FormName } from '../../../../store';
import { type Amount, Utils } from '../../../../utils';

/** Empty where nothing is typed. */
export interface TransferValues extends ClosingPrices {
  /** Dollars into a pair, collateral out of it. */
  amount: string;
}
/** Each mode has values of its own: nothing that was typed to practise stands under real money. */
export const formOf = (screen: string, isTrial: boolean): FormName<TransferValues> =>
  `TRANSFER_MARGIN_FORM|${screen}|${isTrial}`;

export const nothing: TransferValues = { amount: '', profitPrice: '', stopPrice: '' };

/** The pair without what is taken out of it: by that the prices are judged. */
export const pairWithout = (pair: CollateralPair, amount: Amount): CollateralPair => ({
  ...pair,
  CollateralBalance: BigNumber.max(
    new BigNumber(pair.CollateralBalance ?? 0).minus(new BigNumber(amount || 0).times(1e8)),
    0,
  ).toNumber(),
});

/** Dollars into a pair, as its collateral. `price` is dollars for one coin of that. */
export const addRequest = (amount: Amount, pair: CollateralPair, price: number, Trial: boolean): MarginRequest => ({
  CollateralPairID: pair.ID,
  FiatAmount: new BigNumber(amount || 0).times(100).toNumber(),
  CollateralAmount: Utils.formatCollateralToServer(new BigNumber(amount || 0).div(price)),
  Trial,
});

export const recallRequest = (
  { amount, stopPrice, profitPrice }: TransferValues,
  pair: CollateralPair,
  price: number,
  Trial: boolean,
): RecallMarginRequest => ({
  CollateralPairID: pair.ID,
  FiatAmount: new BigNumber(amount || 0).times(price).times(100).toNumber(),
  CollateralAmount: Utils.formatCollateralToServer(amount),
  StopPrice: Number(stopPrice) || null,
  ProfitPrice: Number(profitPrice) || null,
  Trial,
});
