/** The tabs of the crypto screen. An area fills one by naming its key among its `bodies`. */
export const CRYPTO_TAB_KEYS = {
  COIN_BALANCE: 'coin_balance',
  CRYPTO_BACKED_LOANS: 'crypto-backed loans',
  FUTURE: 'future',
  PAIRS_BASIC: 'pairs_basic',
  PAIRS: 'pairs',
} as const;
