import type { CryptoFutureOrder } from '../../../api';
import { readable } from '../../../theme';
import { Utils } from '../../../utils';

/** What a position would bring at a price, as it is shown. Without a price nobody knows. */
export function resultOf(order: CryptoFutureOrder, price: number) {
  const { symbol, amountPnL, percent, color } = Utils.getPlayStatus({ order, price });
  if (!price) return { symbol, amount: '---', percent: '', color, share: 0 };
  return {
    symbol,
    amount: `${symbol}${Utils.formatPrice(Math.abs(amountPnL), 3)}`,
    percent: `${Utils.formatAmountCoin(Math.abs(percent), 2)}%`,
    color: readable(color),
    /** Below 0 for a loss. */
    share: symbol === '-' ? -Math.abs(percent) : percent,
  };
}
