/*
 * Ties the route names of the coin area to their screens, and one tab key to its content. Entries
 * pair a dynamic import with the name of the export to use, so renaming a screen means changing
 * its string here too.
 */
import { type BodyTable, late } from '../../components/pages/screen';
import { CRYPTO_TAB_KEYS } from '../../tables';

export const routes = {
  CRYPTO_DEPOSIT: late(() => import('./deposit/CryptoDeposit'), 'CryptoDeposit'),
  CRYPTO_INVEST: late(() => import('./lend/CryptoInvest'), 'CryptoInvest'),
  CRYPTO_LEND_SETTING: late(() => import('./lend/CryptoLendSetting'), 'CryptoLendSetting'),
  CRYPTO_MANUAL_DEPOSIT: late(() => import('./manualDeposit/CryptoManualDeposit'), 'CryptoManualDeposit'),
  DEPOSIT_CRYPTO: late(() => import('./depositList/DepositCrypto'), 'DepositCrypto'),
  DEPOSIT_TXHASH: late(() => import('./txHash/DepositTxHash'), 'DepositTxHash'),
};

/** What the crypto tab shows of this area. */
export const bodies: BodyTable = {
  [CRYPTO_TAB_KEYS.COIN_BALANCE]: late(() => import('./balances/CoinBalance'), 'CoinBalance'),
};
