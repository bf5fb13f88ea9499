/*
 * Checks the calculator's input and turns it into a plan. The method says which figure the one
 * amount field stands for, and calculate finds the other through growthOf. planOf then puts both
 * in their places and adds the frequency, term and rate. calculate checks nothing itself, so
 * values should have passed validate first.
 */
import BigNumber from 'bignumber.js';
import type { PlanFigures } from '../../../api';
import type { TextKey } from '../../../i18n';
import type { FormErrors, FormName } from '../../../store';
import { growthOf } from './interest';
import { FREQUENCY_INDEX, getTerm, type Product } from './products';

/** What is asked for: the goal that contributions reach, or the contributions that reach a goal. */
export type Method = 'fv' | 'pmt';

export interface CalculatorValues {
  /** The goal, or the regular contribution. */
  amount: string;
  numberOfYears: string;
  frequencyType: Product;
  interestRate: number | string;
}

export const INVESTMENT_CALCULATOR: FormName<CalculatorValues> = 'INVESTMENT_CALCULATOR';

export interface NewPlan extends PlanFigures {
  type: Method;
  period: Product['value'];
}

export const limits = {
  amount: { min: 50, max: 1_000_000_000 },
  numberOfYears: { min: 1, max: 50 },
  interestRate: { min: 1, max: 50 },
};

/**
 * Both limits are included: 50 and 1,000,000,000 pass as amounts, 49 gives the min error. Empty,
 * missing, non-numeric and zero input all count as not filled in.
 */
function outside(value: unknown, { min, max }: { min: number; max: number }): TextKey | undefined {
  const number = Number(value);
  if (!number) return 'validator.required';
  if (number < min) return 'validator.min';
  return number > max ? 'validator.max' : undefined;
}

/**
 * Asked only after the range has passed, so 2.5 years gives the whole-number error but 0.5 the min
 * error.
 */
const isWhole = (value: unknown) => Number.isInteger(Number(value));

export function validate({
  amount,
  numberOfYears,
  frequencyType,
  interestRate,
}: Partial<CalculatorValues>): Partial<FormErrors> {
  const isCustom = frequencyType?.value === 'CUSTOM';
  return {
    amount: outside(amount, limits.amount),
    numberOfYears:
      outside(numberOfYears, limits.numberOfYears) ?? (isWhole(numberOfYears) ? undefined : 'validator.integer_number'),
    // Without a rate nothing can be calculated.
    frequencyType: frequencyType && (isCustom || Number(interestRate)) ? undefined : 'validator.required',
    interestRate: isCustom ? outside(interestRate, limits.interestRate) : undefined,
  };
}

/** The other figure: the goal for a contribution, the contribution for a goal. */
export function calculate(values: CalculatorValues, method: Method): number {
  const k = FREQUENCY_INDEX[values.frequencyType.value];
  // For 6 percent, one year and k = 12 the growth is about 12.397: 100 a period reaches about
  // 1,239.72, and a goal of 1,200 takes about 96.80 a period. A rate of 0 would give NaN, as
  // growthOf divides by the rate.
  const growth = growthOf({ rate: values.interestRate, k, count: Number(values.numberOfYears) * k });
  const amount = new BigNumber(values.amount);
  return (method === 'fv' ? amount.times(growth) : amount.div(growth)).toNumber();
}

export function planOf(values: CalculatorValues, type: Method): NewPlan {
  const { amount, numberOfYears, frequencyType, interestRate } = values;
  // Not rounded, so the plan carries the computed figure with all its digits, beside the amount
  // just as it was entered.
  const computed = calculate(values, type);
  return {
    k: FREQUENCY_INDEX[frequencyType.value],
    n: numberOfYears,
    pmt: type === 'fv' ? amount : computed,
    fv: type === 'fv' ? computed : amount,
    type,
    rate: interestRate,
    term: getTerm(frequencyType.value),
    period: frequencyType.value,
  };
}
