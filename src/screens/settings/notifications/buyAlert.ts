import type { BuyInvestmentNotification } from '../../../api';
import { type FieldValidator, Validators } from '../../../utils';

/** As typed. */
export interface BuyAlertValues {
  /** Percent a year. */
  min_rate: string;
  /** Months; empty stands for any. */
  max_term?: string;
}

export const rateLimits = { min: 6, max: 50 };
export const termLimits = { min: 0.1, max: 18 };
const usual: BuyAlertValues = { min_rate: '6.00', max_term: '1.0' };

/** People write "7.5" and "7,5". Nothing stays of what is no number. */
const numberIn = (text: string) => text.replace(',', '.').replace(/[^\d.]/g, '');

const between =
  ({ min, max }: { min: number; max: number }): FieldValidator =>
  (value) => {
    if (!value) return undefined;
    const text = numberIn(String(value));
    return text && Number(text) >= min && Number(text) <= max ? undefined : 'validator.between';
  };

export const isRate = [Validators.required, between(rateLimits)];
export const isTerm = between(termLimits);

const written = (value: number | string | null | undefined, decimals: number) =>
  value === undefined || value === null || value === '' ? undefined : Number(value).toFixed(decimals);

/** What the form begins with: the stored wish, or the usual one. */
export const valuesOf = (record?: BuyInvestmentNotification | null): BuyAlertValues =>
  record ? { min_rate: written(record.min_rate, 2) ?? '', max_term: written(record.max_term, 1) } : usual;

/** What is sent: the two numbers alone. */
export const bodyOf = ({ min_rate, max_term = '' }: BuyAlertValues) => ({
  min_rate: numberIn(min_rate),
  max_term: numberIn(max_term),
});

/** Whether the form says what is stored already. */
export function isStored(values: Partial<BuyAlertValues>, record?: BuyInvestmentNotification | null): boolean {
  if (!record) return false;
  const typed = bodyOf({ min_rate: '', ...values });
  const same = (text: string, stored: BuyInvestmentNotification['min_rate']) => written(text, 2) === written(stored, 2);
  return same(typed.min_rate, record.min_rate) && same(typed.max_term, record.max_term);
}
