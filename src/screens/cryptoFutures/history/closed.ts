import type { CryptoFutureOrder } from '../../../api';
import { readable } from '../../../theme';
import { Utils } from '../../../utils';

/** What isn't known yet, or came to nothing. */
const none = '♾';

export const dollarsOrNone = (price: number): string => (price ? Utils.formatPrice(price) : none);

/** What a closed position has brought, as it is shown. */
export function pnlOf(order: CryptoFutureOrder, decimals?: number): { text: string; color: string } {
  const { symbol, color } = Utils.getPlayStatus({ order, price: order.sold_real_price });
  const amount = Utils.formatPrice(Math.abs(order.pnl_fiat_amount), decimals);
  return { text: order.pnl_fiat_amount ? `${symbol}${amount}` : none, color: readable(color) };
}
