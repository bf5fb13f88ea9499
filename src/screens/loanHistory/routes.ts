/*
 * Ties route names to the screens of loan history, and one tab of the crypto page to its body.
 * Each entry gives late an import function and the name of an export, so that a module is loaded
 * on demand.
 */
import { type BodyTable, late } from '../../components/pages/screen';
import { CRYPTO_TAB_KEYS } from '../../tables';

/**
 * The second text has to name an export of the module, and need not resemble the key: REDEEM_STAR
 * opens ApplyReward.
 */
export const routes = {
  CRYPTO_TRANSFER: late(() => import('./transfer/CryptoTransfer'), 'CryptoTransfer'),
  ISOLATE_MATCHED_LOAN: late(() => import('./isolate/IsolateMatchedLoan'), 'IsolateMatchedLoan'),
  LOAN_HISTORY: late(() => import('./history/LoanHistory'), 'LoanHistory'),
  PAY: late(() => import('./pay/PayContainer'), 'PayContainer'),
  RECALL_EXCESS_MATCHED_LOAN: late(() => import('./recall/RecallExcessMatchedLoan'), 'RecallExcessMatchedLoan'),
  REDEEM_STAR: late(() => import('./redeem/ApplyReward'), 'ApplyReward'),
  REPAY: late(() => import('./pay/RepayContainer'), 'RepayContainer'),
  TOPUP: late(() => import('./collateral/TopUpContainer'), 'TopUpContainer'),
  TOPUP_MATCHED_LOAN: late(() => import('./topup/TopupMatchedLoan'), 'TopupMatchedLoan'),
};

/** What the crypto tab shows of this area. */
export const bodies: BodyTable = {
  [CRYPTO_TAB_KEYS.CRYPTO_BACKED_LOANS]: late(() => import('./cryptoTab/CryptoBackedLoan'), 'CryptoBackedLoan'),
};
