/*
 * Ties the fields of the loan form to its name in the store, so that whoever reads or changes it
 * through form gets the same types.
 */
import type { Collateral, ReserveBorrowCoin, TermDepositReserve } from '../../../api';
import type { FormName } from '../../../store';
import { BORROW_FORM } from '../../../tables';

export interface BorrowValues {
  /** Dollars. */
  amount: string;
  collateralType: Collateral & { Balance?: number };
  /** Coins. */
  collateralAmount: string;
  receivedCurrency: ReserveBorrowCoin;
  receivedAmount: string;
  termRate: TermDepositReserve;
  isStaking?: boolean;
}

export const form: FormName<BorrowValues> = BORROW_FORM;
