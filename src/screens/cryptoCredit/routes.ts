/*
 * Ties each crypto credit route name to a dynamic import, which runs when `late` calls its
 * function, and to a component's name.
 */
import { late } from '../../components/pages/screen';

export const routes = {
  CRYPTO_CREDIT: late(() => import('./form/CryptoCredit'), 'CryptoCredit'),
  CRYPTO_CREDIT_CONFIRM: late(() => import('./confirm/CryptoCreditConfirm'), 'CryptoCreditConfirm'),
  CRYPTO_CREDIT_COMPLETED: late(() => import('./confirm/CryptoCreditComplete'), 'CryptoCreditComplete'),
  CRYPTO_CREDIT_HISTORY: late(() => import('./history/CryptoCreditHistory'), 'CryptoCreditHistory'),
};
