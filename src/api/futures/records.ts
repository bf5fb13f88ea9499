import type { CryptoFutureOrder, CryptoFutureSetting } from './types';

type Fields = { [field: string]: unknown };
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Nothing counts as zero: null would be shown as no number. */
const withNumbers = (record: Fields, fields: string[]): Fields => ({
  ...record,
  ...Object.fromEntries(fields.map((field) => [field, Number(record[field]) || 0])),
});

const coinNumbers = ['fee_rate', 'multiple_rate', 'tp_rate', 'sl_rate', 'sl_gap_rate'];
const orderNumbers = [
  'multiple_rate',
  'order_amount',
  'order_fee_amount',
  'pnl_fiat_amount',
  'real_price',
  'sold_real_price',
  'future_crypto_amount',
  'tp_rate',
  'sl_rate',
  'up_price',
  'down_price',
];

/** A coin as the server sent it, made safe to compute with. Inside an order much of it can be missing. */
function readCoin(answer: Fields): CryptoFutureSetting {
  const stakes = Array.isArray(answer.price_values) ? answer.price_values.map(Number) : [];
  return {
    ...withNumbers(answer, coinNumbers),
    price_values: stakes.filter((stake) => stake > 0),
    rise_enabled: answer.rise_enabled === true,
    fall_enabled: answer.fall_enabled === true,
  } as CryptoFutureSetting;
}

/** Nothing for what is no coin. */
export const readFuturesCoin = (answer: unknown): CryptoFutureSetting | undefined =>
  isRecord(answer) && answer.id && answer.asset ? readCoin(answer) : undefined;

export function readFuturesOrder(answer: unknown): CryptoFutureOrder | undefined {
  if (!isRecord(answer) || !answer.id) return undefined;
  const setting = answer.crypto_future_setting;
  return {
    ...withNumbers(answer, orderNumbers),
    crypto_future_setting: isRecord(setting) ? readCoin(setting) : undefined,
    created_at: answer.created_at ?? undefined,
    finished_at: answer.finished_at ?? undefined,
  } as unknown as CryptoFutureOrder;
}
