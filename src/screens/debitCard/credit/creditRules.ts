import { BigNumber } from 'bignumber.js';
import { type CardCreditSummary, type Dollars, readCardRecord } from '../../../api';
import type { Validator } from '../../../store';

/** How a credit of the card stands. */
export const CREDIT_STATUS = {
  /** Not due yet. */
  active: 'active',
  paid: 'paid',
  /** Costs interest. */
  overdue: 'overdue',
} as const;

/** The tabs of the credits. */
export const KEYS = { UNPAID: 'UNPAID', PAID: 'PAID', CREDIT: 'CREDIT' } as const;

/** Dollars as they arrive: a number, a text, or nothing while nothing has been paid or earned. */
export const dollarsOf = (value: Dollars | null | undefined) => new BigNumber(value ?? 0);

export const getPaidCredit = ({ paid_amount, paid_interest_amount }: CardCreditSummary) =>
  dollarsOf(paid_amount).plus(dollarsOf(paid_interest_amount)).toNumber();

/** What is still to be paid back, with its interest. */
export const getTotalCredit = (summary: CardCreditSummary): number =>
  new BigNumber(summary.amount ?? Number.NaN)
    .plus(dollarsOf(summary.interest_amount))
    .minus(getPaidCredit(summary))
    .toNumber();

export interface PaymentValues {
  amount: string;
  /** The most that can be paid now; no field shows it. */
  maxAmount: number;
}

/** A payment begins with all that is owed, even where less can be paid today. */
export function startOfPayment(summary: CardCreditSummary): PaymentValues {
  const total = getTotalCredit(summary);
  const today = readCardRecord('available_balance')?.amount;
  return {
    amount: new BigNumber(total).toFixed(),
    maxAmount: today === undefined ? total : BigNumber.min(dollarsOf(today), total).toNumber(),
  };
}

export const validateMaxAmount: Validator<string, PaymentValues> = (value, { maxAmount = 0 }) => {
  const amount = new BigNumber(value);
  if (amount.gt(maxAmount)) return 'validator.less_than_equal';
  return amount.gt(0) ? undefined : 'validator.min';
};
