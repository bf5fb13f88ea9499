import {
  type Budget,
  type BudgetTransaction,
  type BudgetWallet,
  type CategoryAmount,
  type RecurringPayment,
  WALLET_TYPES,
} from '../../api';
import { type TextKey, t } from '../../i18n';
import { type DateValue, formatDate } from '../../utils/dates';
import { DATE_FORMATTER, type Day } from './periods';

export const CATEGORY_TYPE = { EXPENSE: 'expense', INCOME: 'income' } as const;
export const CATEGORY_TYPE_LIST = [
  { title: 'budget.direction.expense', key: CATEGORY_TYPE.EXPENSE },
  { title: 'budget.direction.income', key: CATEGORY_TYPE.INCOME },
] as const;

/** Whether a wallet's older transactions can be had. */
export const EXTEND_IMPORT_STATUS = {
  CAN_EXTEND: 'can_extend',
  NEED_MEMBERSHIP: 'need_membership',
  ALREADY_EXTENDED: 'already_extended',
} as const;

export interface RepeatOption {
  label: TextKey;
  value: string;
}
export const REPEAT_OPTIONS: readonly [RepeatOption, ...RepeatOption[]] = [
  { label: 'budget.recurring_transaction.repeat.daily', value: 'daily' },
  { label: 'budget.recurring_transaction.repeat.weekly', value: 'weekly' },
  { label: 'budget.recurring_transaction.repeat.monthly', value: 'monthly' },
  { label: 'budget.recurring_transaction.repeat.yearly', value: 'yearly' },
];

export const REPEAT_UNTIL_TYPE = { FOREVER: 'forever', UNTIL: 'until', FOR: 'for' } as const;
export const REPEAT_UNTIL = [
  { label: 'budget.recurring_transaction.end.forever', value: REPEAT_UNTIL_TYPE.FOREVER },
  { label: 'budget.recurring_transaction.end.until', value: REPEAT_UNTIL_TYPE.UNTIL },
  { label: 'budget.recurring_transaction.end.for', value: REPEAT_UNTIL_TYPE.FOR },
] as const;

/** Transactions under it are still to be filed. */
export const isUncategorised = ({ category_code }: Pick<BudgetTransaction, 'category_code'>) =>
  category_code === 'others';

export const isBank = ({ type }: BudgetWallet) => type === WALLET_TYPES.LINKED_BANK;
/** The wallets that hold money by themselves. */
export const ownWallets = (wallets: BudgetWallet[] = []) => wallets.filter(({ type }) => type !== WALLET_TYPES.TOTAL);

/** The wallet of a record. The sum of all has no number, nor has a record that tells of none: they don't belong together. */
export const walletWith = (wallets: BudgetWallet[] = [], id: BudgetWallet['wallet_id']) =>
  id === undefined ? undefined : wallets.find(({ wallet_id }) => wallet_id === id);

/** "Harbor Bank (4821)" */
export const fullName = ({ name = '', sub_name }: { name?: string; sub_name?: string }) =>
  sub_name ? `${name} (${sub_name})` : name;

export interface Section<Row> {
  title: string;
  data: Row[];
}

/** Groups in the order in which they first occur; rows stay in theirs. */
export function sectionsBy<Row>(rows: Row[], titleOf: (row: Row) => string): Section<Row>[] {
  const found = new Map<string, Row[]>();
  for (const row of rows) {
    const title = titleOf(row);
    const known = found.get(title);
    if (known) known.push(row);
    else found.set(title, [row]);
  }
  return [...found].map(([title, data]) => ({ title, data }));
}

export type BudgetSection = Section<Budget>;
/** Budgets for the same days stand together. */
export const budgetSections = (budgets: Budget[]): BudgetSection[] =>
  sectionsBy(budgets, ({ from_date, to_date }) => `${from_date}-${to_date}`);

/** The day of a moment, where the device is. */
export const dayOf = (at: DateValue): Day => formatDate(at, DATE_FORMATTER);

/** By their moments: as texts, times with and without a "Z" can't be compared. */
export const oldestFirst = (rows: BudgetTransaction[]) =>
  rows
    .map((row) => ({ row, at: formatDate(row.transaction_at, 'YYYY-MM-DD HH:mm:ss') }))
    .sort((one, other) => (one.at < other.at ? -1 : Number(one.at > other.at)))
    .map(({ row }) => row);

const usDay = (day: Day | undefined) => formatDate(day, 'MM/DD/YYYY');

/** "Repeat weekly. For 5 times. From 03/01/2024": how it ends follows what was chosen for its end. */
export function scheduleOf(payment: RecurringPayment): string {
  const { frequency, frequency_end_option: end, frequency_for, frequency_end_at, from_date } = payment;
  const label = REPEAT_OPTIONS.find(({ value }) => value === frequency)?.label;
  return [
    label && `${t(label)}.`,
    end === REPEAT_UNTIL_TYPE.FOR &&
      frequency_for &&
      t('budget.recurring_transaction.for_times', { count: frequency_for }),
    from_date && t('budget.recurring_transaction.from_day', { day: usDay(from_date) }),
    end === REPEAT_UNTIL_TYPE.UNTIL &&
      frequency_end_at &&
      t('budget.recurring_transaction.to_day', { day: usDay(frequency_end_at) }),
  ]
    .filter(Boolean)
    .join(' ');
}

/** "Jan 5, 2026 - Jan 11, 2026" */
export const spanText = (from: Day | undefined, to: Day | undefined) =>
  from && to ? `${formatDate(from, 'MMM D, YYYY')} - ${formatDate(to, 'MMM D, YYYY')}` : '';

/** What a category report is opened for. */
export type ReportCategory = Pick<CategoryAmount, 'category_id' | 'category_name'>;
