import BigNumber from 'bignumber.js';
import type { CryptoFutureOrder } from '../../../api';
import { readable } from '../../../theme';
import { Utils } from '../../../utils';

/** The size of a position is cut to whole units of its coin: five dollars must not read as $4.999. */
const clean = (amount: number) => new BigNumber(amount).abs().dp(4);

/** What a position would bring at a price, as it is shown. Without a price nobody knows. */
export function resultOf(order: CryptoFutureOrder, price: number) {
  const { symbol, amountPnL, percent, color } = Utils.getPlayStatus({ order, price });
  if (!price) return { symbol, amount: '---', percent: '', color, share: 0 };
  const way = clean(percent);
  return {
    symbol,
    amount: `${symbol}${Utils.formatPrice(clean(amountPnL), 3)}`,
    percent: `${Utils.formatAmountCoin(way, 2)}%`,
    color: readable(color),
    /** Below 0 for a loss. */
    share: way.times(symbol === '-' ? -1 : 1).toNumber(),
  };
}
