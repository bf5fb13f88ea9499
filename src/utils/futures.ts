import { COLOR_DOWN, COLOR_UP, ORDER_FUTURE_DOWN, ORDER_FUTURE_UP } from '../tables/futures';
import { Colors } from '../theme';
import { formatAmountCoin } from './coins';
import { type Amount, decimal, decimalOrZero, HALF_UP, UNKNOWN } from './decimal';

type Direction = 'up' | 'down';

/** The name of a coin's pair at the exchange: BTCUSDT. Streams and charts go by it. */
export const getCoinAsset = (coin?: { asset?: string; fiat_asset?: string } | null): string =>
  `${coin?.asset ?? ''}${coin?.fiat_asset ?? ''}`;

/** Dollars on top of a stake, with both decimals. The fee is taken of the whole position. */
export function getFee(amount: number = 0, coin?: { fee_rate?: number; multiple_rate?: number } | null): string {
  return decimal(amount * (coin?.fee_rate ?? 0) * (coin?.multiple_rate ?? 0)).toFixed(2, HALF_UP);
}

/** A sum or a price in dollars, as short as `formatAmountCoin` writes it: $98,765.432. */
export function formatPrice(dollars: Amount, decimals?: number): string {
  const number = decimal(dollars);
  const sign = number.lt(0) ? '-$' : '$';
  return number.isNaN() ? UNKNOWN : sign + formatAmountCoin(number.abs(), decimals);
}

/** Hundredths of the whole, to the last digit: 0.0007 is 0.07 percent. */
export const percentOf = (rate: Amount): number => decimalOrZero(rate).times(100).toNumber();

interface PriceLimits {
  price: number;
  orderType?: string;
  coin?: { tp_rate?: number; sl_rate?: number } | null;
}

/** At which prices a position would close, and whether each lies above or below the price. */
export function calcPriceTPSL({ price, orderType, coin }: PriceLimits) {
  const isFall = orderType === ORDER_FUTURE_DOWN;
  const moved = (rate: Amount, up: boolean) =>
    decimalOrZero(price)
      .times(
        decimalOrZero(rate)
          .times(up ? 1 : -1)
          .plus(1),
      )
      .toNumber();
  const look = (up: boolean): { color: string; arrow: Direction } =>
    up ? { color: COLOR_UP, arrow: 'up' } : { color: COLOR_DOWN, arrow: 'down' };
  const [loss, win] = [look(isFall), look(!isFall)];
  return {
    lossPrice: moved(coin?.sl_rate, isFall),
    winPrice: moved(coin?.tp_rate, !isFall),
    lossBadgeColor: loss.color,
    winBadgeColor: win.color,
    lossBadgeArrow: loss.arrow,
    winBadgeArrow: win.arrow,
  };
}

/** What a position's result is computed from. */
export interface Position {
  order_type?: string;
  order_amount?: number;
  real_price?: number;
  future_crypto_amount?: number;
  tp_rate?: number;
  sl_rate?: number;
}

export interface PlayStatus {
  /** Dollars. Its sign says nothing: `symbol` does. */
  amountPnL: number;
  symbol: '+' | '-' | '';
  color: string;
  /** Of the way to the price at which the position closes: 100 is there. Its sign says nothing either. */
  percent: number;
}

/** How a position stands at a price. */
export function getPlayStatus({ order, price }: { order: Position; price?: number | null }): PlayStatus {
  const { order_type, order_amount, real_price, future_crypto_amount, tp_rate, sl_rate } = order;
  const move = decimalOrZero(real_price).minus(decimalOrZero(price));
  const amount = move.times(decimalOrZero(future_crypto_amount));
  if (!price || move.isZero() || !move.isFinite()) {
    return { amountPnL: 0, symbol: '', color: Colors.black, percent: 0 };
  }
  const stake = decimalOrZero(order_amount);
  const isWon = move.isNegative() === (order_type === ORDER_FUTURE_UP);
  if (!isWon) {
    const percent = amount.times(100).div(stake).toNumber();
    return { amountPnL: amount.toNumber(), symbol: '-', color: COLOR_DOWN, percent };
  }
  // A gain has a longer way to go than a loss.
  const percent = amount
    .abs()
    .times(decimalOrZero(sl_rate))
    .times(100)
    .div(stake.times(decimalOrZero(tp_rate)));
  return { amountPnL: amount.abs().toNumber(), symbol: '+', color: COLOR_UP, percent: percent.toNumber() };
}
