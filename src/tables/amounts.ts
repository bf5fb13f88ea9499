/** The platform's own balance currency. */
export const CRYPTO_CURRENCY = { DRELT: 'USD' } as const;
export const FIAT_CURRENCY = {
  RUB: 'RUB',
  VND: 'VND',
  PHP: 'PHP',
  CAD: 'CAD',
  USD: 'USD',
  EUR: 'EUR',
  HKD: 'HKD',
} as const;
/** Fixed units for one dollar: they set the least amounts, nobody exchanges at them. */
export const FIAT_RATE = { USD: 1, VND: 23_000, HKD: 7.84, CNY: 7.15 } as const;
export const STABLE_COIN = ['USD', 'USDT', 'USDC'];

/** Instant credit in dollars where the server's settings name none. */
export const INST_DEP_LIMIT = 5000;
/** The available amount where nothing limits it. */
export const MAX_NUMBER = 1_000_000_000;
/** An auto-invest amount stays below this. */
export const MAX_AUTO_INVEST_AMOUNT = 1_000_000;
/** The least part of a term deposit that can be ended early, and the least that must stay. */
export const SELL_MIN_AMOUNT = 50;
/** From here on, a part of a loan-originator investment can be sold. */
export const ALLOW_SELL_MIN_AMOUNT = 100;
/** Least take-profit price of a short sale. */
export const MIN_PROFIT_PRICE = 0;

/** The loan-originator filter: months, in half steps. */
export const LOAN_TERM = { MIN: 6, MAX: 15 } as const;
/** The loan-originator filter: percent, in tenths. */
export const LOAN_RATE = { MIN: 8, MAX: 13 } as const;

/** Starting interest rate of the borrow form. */
export const RATE = '7';
export const TERM_DAYS = [
  { value: 30, label: '30 days' },
  { value: 60, label: '60 days' },
  { value: 90, label: '90 days' },
  { value: 180, label: '6 months' },
  { value: 270, label: '9 months' },
] as const;
/** The server takes a percentage as a whole number of hundredths. */
export const AMOUNT_RATE = 100;
