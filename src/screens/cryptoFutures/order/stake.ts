import BigNumber from 'bignumber.js';
import type { CryptoFutureOrder, CryptoFutureSetting } from '../../../api';
import { ORDER_FUTURE_UP, type OrderType } from '../../../tables';
import { Utils } from '../../../utils';

/** What a stake brings when the price reaches its upper limit, or its lower one. */
export const winOf = (stake: number, { tp_rate, multiple_rate }: CryptoFutureSetting): number =>
  new BigNumber(stake).times(tp_rate).times(multiple_rate).toNumber();

/** Whether cents cover a stake with its fee. */
export const isCovered = (stake: number, coin: CryptoFutureSetting, cents: number): boolean =>
  new BigNumber(stake).plus(Utils.getFee(stake, coin)).lte(new BigNumber(cents).div(100).dp(2, BigNumber.ROUND_DOWN));

export const isOpenFor = (type: OrderType, { rise_enabled, fall_enabled }: CryptoFutureSetting): boolean =>
  type === ORDER_FUTURE_UP ? rise_enabled : fall_enabled;

/** The position that runs on a coin. */
export const runningOn = (coin: CryptoFutureSetting | undefined, orders: CryptoFutureOrder[] | undefined) =>
  coin && orders?.find((order) => String(order.crypto_future_setting_id) === String(coin.id));

const withID = (coins: CryptoFutureSetting[], id: unknown) => coins.find((coin) => String(coin.id) === String(id));

/** What has been picked here, else what the screen was opened for, else what was picked last time, else the first. */
export function coinOf(
  coins: CryptoFutureSetting[],
  { picked, asked, stored }: { picked?: unknown; asked?: string; stored?: unknown },
): CryptoFutureSetting | undefined {
  const known = (stored as { id?: unknown } | null | undefined)?.id;
  return withID(coins, picked) ?? coins.find(({ asset }) => asset === asked) ?? withID(coins, known) ?? coins[0];
}

/** The stake that is sent: the chosen one as long as the coin takes it. */
export const stakeOf = ({ price_values }: CryptoFutureSetting, chosen?: number): number | undefined =>
  price_values.find((value) => value === chosen) ?? price_values[0];
