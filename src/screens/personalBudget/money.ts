import type { Budget, BudgetTransaction, CategoryAmount } from '../../api';
import { t } from '../../i18n';
import { type Amount, decimal, HALF_UP, sum } from '../../utils/decimal';

/** Sums are made of decimals: 120 less 119.9 is 0.1. An amount that can't be read makes the sum unknown. */
export const totalOf = (rows: { amount: Amount }[]): number => sum(0, ...rows.map(({ amount }) => amount)).toNumber();

export const lessThan = (one: Amount, other: Amount): number => decimal(one).minus(decimal(other)).toNumber();

/** What came in, what went out, and what is left of it. */
export function sumsOf(rows: BudgetTransaction[]) {
  const of = (direction: string) => totalOf(rows.filter((row) => row.direction === direction));
  const [income_amount, expense_amount] = [of('income'), of('expense')];
  return { income_amount, expense_amount, current_balance: lessThan(income_amount, expense_amount) };
}

/** What is left of a budget, and the part that is spent: 1 when all of it is. */
export function progressOf({ amount, current_amount }: Pick<Budget, 'amount' | 'current_amount'>) {
  const share = decimal(current_amount).div(decimal(amount)).dp(2, HALF_UP).toNumber();
  return { rest: lessThan(amount, current_amount), progress: Number.isFinite(share) ? share : 0 };
}

/** Percent of a whole. Nothing has no parts. */
export function shareOf(part: Amount, whole: Amount): number {
  const share = decimal(part).times(100).div(decimal(whole)).toNumber();
  return Number.isFinite(share) ? share : 0;
}

const colors = ['#0C1EB3', '#3CA5AB', '#FFABAC', '#56FDAC'] as const;

/** The first three, and what all others come to. */
export function foldOthers(rows: CategoryAmount[]): CategoryAmount[] {
  const others = rows.slice(3);
  return others.length ? [...rows.slice(0, 3), { category_name: t('budget.others'), amount: totalOf(others) }] : rows;
}

export const slicesOf = (rows: CategoryAmount[]) =>
  rows.map(({ category_name, amount }, at) => ({ label: category_name, value: amount, color: colors[at] ?? '' }));

/** The largest amounts first; equal ones stay in their order. */
export const largestFirst = (rows: CategoryAmount[]) =>
  [...rows].sort((one, other) => (other.amount || 0) - (one.amount || 0));
