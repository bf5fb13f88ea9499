import { type Fields, isRecord, withAmounts } from '../answers';
import type { CryptoFutureOrder, CryptoFutureSetting } from './types';

const coinNumbers = ['multiple_rate', 'tp_rate', 'sl_rate'] as const;
const orderNumbers = [
  'multiple_rate',
  'order_amount',
  'real_price',
  'future_crypto_amount',
  'tp_rate',
  'sl_rate',
  'up_price',
  'down_price',
];
/** Nothing yet while a position runs. */
const results = ['order_fee_amount', 'pnl_fiat_amount', 'sold_real_price'];

/** A coin as the server sent it, made safe to compute with. Inside an order much of it can be missing. */
function readCoin(answer: Fields): CryptoFutureSetting {
  const stakes = Array.isArray(answer.price_values) ? answer.price_values.map(Number) : [];
  return {
    ...withAmounts(answer, [...coinNumbers], ['fee_rate', 'sl_gap_rate']),
    price_values: stakes.filter((stake) => stake > 0),
    rise_enabled: answer.rise_enabled === true,
    fall_enabled: answer.fall_enabled === true,
  } as CryptoFutureSetting;
}

/** Nothing for what is no coin, and for one of which nobody knows what a position would be. */
export function readFuturesCoin(answer: unknown): CryptoFutureSetting | undefined {
  if (!isRecord(answer) || !answer.id || !answer.asset) return undefined;
  const coin = readCoin(answer);
  return [...coinNumbers, 'fee_rate' as const].some((name) => Number.isNaN(coin[name])) ? undefined : coin;
}

export function readFuturesOrder(answer: unknown): CryptoFutureOrder | undefined {
  if (!isRecord(answer) || !answer.id) return undefined;
  const setting = answer.crypto_future_setting;
  return {
    ...withAmounts(answer, orderNumbers, results),
    crypto_future_setting: isRecord(setting) ? readCoin(setting) : undefined,
    created_at: answer.created_at ?? undefined,
    finished_at: answer.finished_at ?? undefined,
  } as unknown as CryptoFutureOrder;
}
