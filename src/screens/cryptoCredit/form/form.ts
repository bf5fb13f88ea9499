import type { Collateral, ReserveBorrowCoin, TermSetting } from '../../../api';
import type { FormName } from '../../../store';
import { FORM_CRYPTO_CREDIT } from '../../../tables';

export interface CreditValues {
  /** How much is bought, in coins. */
  exchangeMaxAmount: string;
  fiatCurrency: ReserveBorrowCoin;
  collateralType: Collateral;
  /** Coins. */
  collateralAmount: string;
  /** Dollars: never typed. */
  brenmoorAmount: string;
  termRate: TermSetting;
  isIsolated?: boolean;
}

export const form: FormName<CreditValues> = FORM_CRYPTO_CREDIT;
