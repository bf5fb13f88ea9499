import { FIAT_RATE } from './amounts';

const least = 10;
/** The least deposit by currency. */
export const MIN_DEPOSIT_AMOUNT = {
  USD: least * FIAT_RATE.USD,
  VND: least * FIAT_RATE.VND,
  HKD: least * FIAT_RATE.HKD,
  CNY: least * FIAT_RATE.CNY,
} as const;
