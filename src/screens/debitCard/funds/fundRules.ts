import { BigNumber } from 'bignumber.js';
import { readCardRecord } from '../../../api';
import type { FormName, Validator } from '../../../store';

/** `fundType` is the position in `AddFundMenus`. */
export interface FundValues {
  fundType?: number;
  amount: string;
}
export const fundForm: FormName<FundValues> = 'FormAddFund';

export const isFromCredit = (fundType: number | undefined) => fundType === 1;

/** The most that can be put on the card now, in dollars; nothing while nobody has told. */
export const fundLimit = (fundType: number | undefined) =>
  isFromCredit(fundType) ? readCardRecord('available_credit')?.available : readCardRecord('available_balance')?.amount;

export const validateMinAmount: Validator<string, FundValues> = (value, { fundType }) => {
  const amount = new BigNumber(value);
  if (new BigNumber(fundLimit(fundType) ?? Number.NaN).lt(amount)) return 'validator.less_than_equal';
  return amount.gt(0) ? undefined : 'validator.min';
};
