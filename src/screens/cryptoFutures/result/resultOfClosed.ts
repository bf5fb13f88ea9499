import type { CryptoFutureOrder } from '../../../api';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { decimal } from '../../../utils/decimal';

/** What a closed position has brought, for its card. Nothing gained is no win. */
export function resultOfClosed(order: CryptoFutureOrder) {
  const { pnl_fiat_amount, order_amount, sold_real_price } = order;
  const { symbol, color } = Utils.getPlayStatus({ order, price: sold_real_price });
  const percent = decimal(pnl_fiat_amount).abs().times(100).div(order_amount);
  return {
    isWin: symbol === '+',
    sign: symbol,
    amount: Utils.formatPrice(Math.abs(pnl_fiat_amount), 2),
    percent: Utils.formatAmountCoin(percent, 2),
    // The card is dark.
    color: { '+': color, '-': '#F0616F', '': Colors.white }[symbol],
  };
}
