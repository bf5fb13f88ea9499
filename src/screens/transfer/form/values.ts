import BigNumber from 'bignumber.js';
import type { RecentRecipient } from '../../../api';
import type { TextKey } from '../../../i18n';
import type { FormName } from '../../../store';

export interface TransferValues {
  /** Dollars, as they were typed. */
  amount: string;
  /** An e-mail address. */
  recipient: string;
  note?: string;
}
export const TRANSFER_FORM: FormName<TransferValues> = 'TRANSFER_FORM';

/** Dollars. */
export const MIN_TRANSFER_AMOUNT = 0.5;

/** Parts of a cent are not rounded away: the platform decides about them. */
export const centsOf = (amount: string): number => new BigNumber(amount).times(100).toNumber();

/** What keeps an amount from being sent; `available` are cents, and absent while nobody knows. */
export function amountValidator(value: string, available?: number): TextKey | undefined {
  const amount = new BigNumber(value || 0);
  if (!amount.gt(0)) return 'validator.required';
  if (amount.lt(MIN_TRANSFER_AMOUNT)) return 'validator.min';
  return amount.times(100).gt(available ?? Number.NaN) ? 'validator.over_max_balance' : undefined;
}

/** From this much a day on somebody looks at transfers first. All are cents but the amount. */
export function arrivalOf(amount: string, today: number, watched: string | undefined): 'minute' | '24h' {
  const dollars = new BigNumber(amount);
  const cents = dollars.isNaN() ? new BigNumber(0) : dollars.times(100);
  return cents.plus(today).lt(watched || 0) ? 'minute' : '24h';
}

export const nameOf = ({ FullName, FirstName, MiddleName, LastName, UserName }: RecentRecipient['ToUser']) =>
  FullName || [FirstName, MiddleName, LastName].filter(Boolean).join(' ') || UserName || '';
