/*
 * Ties route names and a tab key to their screens. Each screen sits behind a function with a
 * dynamic import, so its module isn't requested until that function is called.
 */
import { type BodyTable, late } from '../../components/pages/screen';
import { CRYPTO_TAB_KEYS } from '../../tables';

export const routes = {
  CRYPTO_FUTURES: late(() => import('./CryptoFutures'), 'CryptoFutures'),
  CRYPTO_FUTURES_HISTORY: late(() => import('./history/CryptoFuturesHistory'), 'CryptoFuturesHistory'),
  CRYPTO_FUTURES_HISTORY_DETAIL: late(
    () => import('./history/CryptoFuturesHistoryDetail'),
    'CryptoFuturesHistoryDetail',
  ),
  CRYPTO_TRADING_VIEW: late(() => import('./chart/CryptoTradingView'), 'CryptoTradingView'),
};

/** What the crypto tab shows of this area. */
export const bodies: BodyTable = {
  [CRYPTO_TAB_KEYS.FUTURE]: late(() => import('./tab/Future'), 'Future'),
};
