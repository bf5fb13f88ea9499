import BigNumber from 'bignumber.js';
import type { CollateralSwapOrder } from '../../api';
import type { SystemConfig } from '../../store';
import { Utils } from '../../utils';
import type { SwapPair } from './coins';

/** What two coins were worth at one moment, in dollars. */
export interface SwapQuote {
  /** "BTC,USDT": the two coins that it speaks of. */
  pair: string;
  payPrice: BigNumber;
  receivePrice: BigNumber;
}

/** Names what is asked for; nothing while a coin is missing. */
export const pairOf = ({ pay, receive }: SwapPair): string | undefined =>
  pay && receive && `${pay.Symbol},${receive.Symbol}`;

/** A quote needs both prices: one of another coin, or none, would be a rate that nobody offers. */
export function readQuote(pair: string, prices: Record<string, unknown> | undefined): SwapQuote | undefined {
  const [payPrice, receivePrice] = pair.split(',').map((symbol) => new BigNumber(String(prices?.[symbol] ?? '')));
  return payPrice?.gt(0) && receivePrice?.gt(0) ? { pair, payPrice, receivePrice } : undefined;
}

/** A rate that isn't set takes nothing. */
const percent = (value: unknown) => new BigNumber(String(value || 0)).div(100);

/** The share of the price that is the customer's, after the buffer for a moving market and the fee. */
const shareOf = ({ API_COLLATERAL_SWAP_BUFFER_PRICE_RATE: buffer, API_COLLATERAL_SWAP_FEE_RATE: fee }: SystemConfig) =>
  new BigNumber(1).minus(percent(buffer)).times(new BigNumber(1).minus(percent(fee)));

/** Coins to receive, down to the last unit that a coin has. */
export function calcExchangeCollateral(
  amount: BigNumber.Value,
  quote: SwapQuote | undefined,
  config: SystemConfig = {},
): BigNumber {
  const paid = new BigNumber(amount || 0);
  if (!quote || !paid.gt(0)) return new BigNumber(0);
  const worth = paid.times(quote.payPrice).times(shareOf(config));
  return worth.div(quote.receivePrice).dp(8, BigNumber.ROUND_DOWN);
}

/** What is ordered: just what the customer was shown. */
export function orderBody(
  { pay, receive }: Required<SwapPair>,
  amount: string,
  received: BigNumber,
  config: SystemConfig = {},
): CollateralSwapOrder {
  return {
    FromCollateralID: pay.ID,
    FromCollateralAmount: Utils.formatCollateralToServer(amount),
    ToCollateralID: receive.ID,
    ToCollateralAmount: Utils.formatCollateralToServer(received),
    ToCollateralFeeAmount: Utils.formatCollateralToServer(received.times(percent(config.API_COLLATERAL_SWAP_FEE_RATE))),
  };
}
