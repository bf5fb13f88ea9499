import type { BudgetTransaction, CategoryAmount } from '../../api';
import { loadTexts } from '../../i18n';
import { figuresOf } from './debts/figures';
import { foldOthers, largestFirst, progressOf, shareOf, sumsOf } from './money';
import { oldestFirst, scheduleOf } from './records';

beforeAll(() => loadTexts());

test.each([
  [
    { amount: 120, current_amount: 119.9 },
    { rest: 0.1, progress: 1 },
  ],
  [
    { amount: 100, current_amount: 150 },
    { rest: -50, progress: 1.5 },
  ],
  [
    { amount: 0, current_amount: 0 },
    { rest: 0, progress: 0 },
  ],
])('what is left of %o', (budget, expected) => {
  expect(progressOf(budget)).toEqual(expected);
});

const row = (direction: 'income' | 'expense', amount: number) => ({ direction, amount }) as BudgetTransaction;

test('sums of rows are right to the cent, and unknown with an amount that can’t be read', () => {
  const rows = [row('expense', 0.1), row('expense', 0.2), row('income', 0.3)];
  expect(sumsOf(rows)).toEqual({ income_amount: 0.3, expense_amount: 0.3, current_balance: 0 });
  expect(sumsOf([...rows, row('income', Number.NaN)]).current_balance).toBeNaN();
});

test('the largest categories come first, and the others are one', () => {
  const rows = [4, 50, 6, 10, 30].map((amount): CategoryAmount => ({ category_name: `of ${amount}`, amount }));
  const folded = foldOthers(largestFirst(rows));
  expect(folded.map(({ category_name, amount }) => [category_name, amount])).toEqual([
    ['of 50', 50],
    ['of 30', 30],
    ['of 10', 10],
    ['Others', 10],
  ]);
  expect(foldOthers(rows.slice(2))).toHaveLength(3);
  expect(shareOf(0, 0)).toBe(0);
});

const payment = {
  id: 1,
  amount: 5,
  category: { name: 'Rent', direction: 'expense' },
  wallet: {},
  from_date: '2024-03-01',
  frequency: 'weekly',
  frequency_end_at: '2024-03-01',
  frequency_for: 5,
} as const;

test.each([
  ['forever', 'Repeat weekly. From 03/01/2024'],
  ['for', 'Repeat weekly. For 5 times. From 03/01/2024'],
  ['until', 'Repeat weekly. From 03/01/2024 to 03/01/2024'],
])('the schedule of a payment that goes on "%s" tells of no other end', (end, expected) => {
  expect(scheduleOf({ ...payment, frequency_end_option: end })).toBe(expected);
});

test('transactions stand in the order of their moments, however these are written', () => {
  const times = ['2027-01-31T20:00:00-08:00', '2027-02-01T01:00:00Z', undefined, '2027-01-05T00:00:00'];
  const rows = times.map((transaction_at) => ({ ...row('expense', 1), transaction_at }));
  expect(oldestFirst(rows).map(({ transaction_at }) => times.indexOf(transaction_at))).toEqual([2, 3, 1, 0]);
});

test('a debt tells what its bank does, and is never 0 because nothing is known', () => {
  const mortgage = { interest_rate: { percentage: 3.75 }, past_due_amount: 0, current_late_fee: null };
  const student = { disbursement_dates: ['2012-08-28', '2013-01-15'], expected_payoff_date: null };
  const told = [...figuresOf('mortgage', mortgage), ...figuresOf('student', student)];
  const figure = (name: string) => told.find(({ label }) => label === `budget.debt.${name}`)?.value;
  expect(['interest_rate', 'past_due_amount', 'current_late_fee'].map(figure)).toEqual(['3.75% APR', '$0', '-']);
  expect(['disbursement_dates', 'expected_payoff_date'].map(figure)).toEqual(['08/28/2012, 01/15/2013', '-']);
});
