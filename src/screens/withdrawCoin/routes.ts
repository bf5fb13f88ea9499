/*
 * Ties the route names of coin withdrawals to their screens, each given as a function that imports
 * the module and the name of the export to take from it.
 */
import { late } from '../../components/pages/screen';

/**
 * The text after each import has to match the exported name exactly, so renaming a screen means
 * changing it here too.
 */
export const routes = {
  WITHDRAW_CRYPTO_FORM: late(() => import('./form/WithdrawCryptoForm'), 'WithdrawCryptoForm'),
  WITHDRAW_CRYPTO_CONFIRM: late(() => import('./confirm/WithdrawCryptoConfirm'), 'WithdrawCryptoConfirm'),
  WITHDRAW_CRYPTO_COMPLETE: late(() => import('./confirm/WithdrawCryptoComplete'), 'WithdrawCryptoComplete'),
  WITHDRAW_FEE: late(() => import('./fees/WithdrawFee'), 'WithdrawFee'),
  WITHDRAWAL_ADDRESS_LIST: late(() => import('./addressBook/AddressBook'), 'AddressBook'),
  /** Shown inside other screens; nothing opens it by itself. */
  SAVE_WALLET_ADDRESS: late(() => import('../../features/coins/saveWalletAddress'), 'SaveWalletAddress'),
};

/** For the screen of all withdrawals. */
export const bodies = { WITHDRAW_CRYPTO: late(() => import('./list/WithdrawCrypto'), 'WithdrawCrypto') };
