/*
 * Turns the budget platform's answers into the records of `types.ts`, field by field, so that
 * screens and the store don't depend on what exactly was sent. `resultsIn` and `rowsIn` get the
 * rows out of an answer, and the readers ending in `Of` each turn one row into one typed record;
 * the questions in `index.ts` pair the two. Larger readers build on smaller ones: `upcomingOf`
 * goes through `paymentOf`, which goes through `categoryOf`. Nothing is kept between calls, so the
 * order of calls doesn't matter.
 */
import { amountOrNone, type Fields, isRecord, knownRecord, numberOf, recordOf, recordsOf, textOf } from '../answers';
import type {
  Budget,
  BudgetCategory,
  BudgetCategoryGroup,
  BudgetResult,
  BudgetSummary,
  BudgetTransaction,
  BudgetWallet,
  CategoryAmount,
  Direction,
  LiabilityEntry,
  MonthAmounts,
  RecurringPayment,
} from './types';

/**
 * A number stays a number, so 7 and "7" are different ids wherever they are compared with `===`,
 * as in `groupOf` and `getWallets`.
 */
const idOf = (value: unknown) => (typeof value === 'number' ? value : textOf(value));
/**
 * Anything but exactly "income" counts as an expense, also a direction that is missing.
 */
const directionOf = (value: unknown): Direction => (value === 'income' ? 'income' : 'expense');
/**
 * Cuts the text instead of parsing a date, so no time zone can move the day: "2024-03-05T00:00:00"
 * gives "2024-03-05". A missing date gives "", which some callers turn into undefined.
 */
const dayOf = (value: unknown) => textOf(value)?.slice(0, 10) ?? '';

/** The list stands in a record; one that is missing there is empty. */
export const resultsIn = (answer: unknown) => recordsOf(knownRecord(answer).results);
/** It can also come by itself. */
export const rowsIn = (answer: unknown) => (Array.isArray(answer) ? recordsOf(answer) : resultsIn(answer));

/**
 * `wallet_id` must stay undefined where none is told: that marks the sum of all wallets, and
 * `getWallets` finds it by that when no wallet is active yet.
 */
export const walletOf = (row: Fields): BudgetWallet => ({
  wallet_id: idOf(row.wallet_id),
  type: textOf(row.type) ?? '',
  name: textOf(row.name) ?? '',
  sub_name: textOf(row.sub_name),
  balance: amountOrNone(row.balance),
  plaid_id: idOf(row.plaid_id),
  error_code: textOf(row.error_code),
});

/**
 * Without a group name the spread adds no keys at all, not even `group_id`, so spreading the
 * result over a known category keeps its group.
 */
export const categoryOf = (row: Fields): BudgetCategory => ({
  id: idOf(row.id),
  name: textOf(row.name) ?? '',
  code: textOf(row.code),
  direction: directionOf(row.direction),
  description: textOf(row.description),
  user_id: idOf(row.user_id),
  // What is not told doesn't take the place of what is known.
  ...(textOf(row.group_name) && { group_id: idOf(row.group_id), group_name: textOf(row.group_name) }),
});

/** Without the category that stands for the group: its heading does. */
export const groupOf = (row: Fields): BudgetCategoryGroup => ({
  id: idOf(row.id),
  name: textOf(row.name) ?? '',
  code: textOf(row.code),
  category_id: idOf(row.category_id),
  data: recordsOf(row.categories)
    .map(categoryOf)
    .filter(({ id }) => id !== idOf(row.category_id)),
});

/**
 * A missing id becomes "", which `save` takes for something new.
 */
export const transactionOf = (row: Fields): BudgetTransaction => ({
  id: idOf(row.id) ?? '',
  amount: amountOrNone(row.amount),
  direction: directionOf(row.direction),
  category: idOf(row.category),
  category_name: textOf(row.category_name) ?? '',
  category_code: textOf(row.category_code),
  note: textOf(row.note),
  transaction_at: textOf(row.transaction_at),
  wallet_id: idOf(row.wallet_id),
  location_name: textOf(row.location_name),
  address: textOf(row.address),
  city: textOf(row.city),
  region: textOf(row.region),
  country: textOf(row.country),
});

/**
 * A suggested budget keeps an undefined id. `is_end` needs a real true; 1 or "true" count as
 * false.
 */
export const budgetOf = (row: Fields): Budget => ({
  id: idOf(row.id),
  amount: amountOrNone(row.amount),
  current_amount: amountOrNone(row.current_amount),
  is_end: row.is_end === true,
  from_date: dayOf(row.from_date),
  to_date: dayOf(row.to_date),
  wallet_id: idOf(row.wallet_id),
  wallet_type: textOf(row.wallet_type),
  wallet_name: textOf(row.wallet_name),
  wallet_sub_name: textOf(row.wallet_sub_name),
  category_id: idOf(row.category_id),
  category_name: textOf(row.category_name) ?? '',
  category_code: textOf(row.category_code),
  category_direction: directionOf(row.category_direction),
});

/** The category comes as a record, or in fields of its own. */
export function paymentOf(row: Fields): RecurringPayment {
  // Bare fields are put into the shape of a record, so that `categoryOf` can read both forms.
  const category = isRecord(row.category)
    ? row.category
    : { id: row.category, name: row.category_name, code: row.category_code };
  // With `wallet: 7` and no `wallet_id`, the id is 7 and the names stay undefined.
  const wallet = isRecord(row.wallet) ? row.wallet : { id: row.wallet_id ?? row.wallet };
  // The row's direction comes before the spread, so a direction in the category's own record wins
  // and the row's only fills the gap.
  return {
    id: idOf(row.id) ?? '',
    amount: amountOrNone(row.amount),
    note: textOf(row.note),
    category: categoryOf({ direction: row.direction, ...category }),
    wallet: {
      id: idOf(wallet.id),
      type: textOf(wallet.type),
      name: textOf(wallet.name),
      sub_name: textOf(wallet.sub_name),
    },
    from_date: dayOf(row.from_date) || undefined,
    frequency: textOf(row.frequency),
    frequency_every: numberOf(row.frequency_every),
    frequency_end_option: textOf(row.frequency_end_option),
    frequency_end_at: dayOf(row.frequency_end_at) || undefined,
    frequency_for: numberOf(row.frequency_for),
  };
}

/** What a payment will bring on one of its days, as a row among the transactions. */
export function upcomingOf(row: Fields): BudgetTransaction {
  // The same row is read twice: as the payment, and below for the day on which it falls due.
  const payment = paymentOf(row);
  const { id, amount, note, category, wallet, from_date } = payment;
  // `payment` tells this row from one of `transactionOf`, which never sets it. Without a
  // `transaction_at` the payment's first day stands in, as a bare day without a time.
  return {
    id,
    amount,
    note,
    direction: category.direction,
    category: category.id,
    category_name: category.name,
    category_code: category.code,
    transaction_at: textOf(row.transaction_at) ?? from_date,
    wallet_id: wallet.id,
    payment,
  };
}

export const summaryOf = (row: Fields): BudgetSummary => ({
  from_date: dayOf(row.from_date) || undefined,
  to_date: dayOf(row.to_date) || undefined,
  previous_balance: amountOrNone(row.previous_balance),
  balance: amountOrNone(row.balance),
  current_balance: amountOrNone(row.current_balance),
  income_amount: amountOrNone(row.income_amount),
  expense_amount: amountOrNone(row.expense_amount),
});

/**
 * The type lets `direction` be missing, but here it is always filled, with "expense" when in
 * doubt.
 */
export const categoryAmountOf = (row: Fields): CategoryAmount => ({
  category_id: idOf(row.category_id),
  category_name: textOf(row.category_name) ?? '',
  category_code: textOf(row.category_code),
  direction: directionOf(row.direction),
  amount: amountOrNone(row.amount),
});

/**
 * "2024-03-05T00:00:00" gives "2024-03"; without a date the month is "".
 */
export const monthOf = (row: Fields): MonthAmounts => ({
  month: dayOf(row.transaction_at).slice(0, 7),
  income_amount: amountOrNone(row.income_amount),
  expense_amount: amountOrNone(row.expense_amount),
});

export const resultOf = (row: Fields): BudgetResult => ({
  category_name: textOf(row.category_name) ?? '',
  amount: amountOrNone(row.amount),
  current_amount: amountOrNone(row.current_amount),
});

/**
 * The wallet's id comes from a nested record here, not from `wallet_id`. The loans are passed on
 * with their fields unread, so whoever shows them has to check each value.
 */
export const liabilityOf = (row: Fields): LiabilityEntry => ({
  walletID: idOf(recordOf(row.wallet).id),
  data_credit: recordsOf(row.data_credit),
  data_mortgage: recordsOf(row.data_mortgage),
  data_student: recordsOf(row.data_student),
});
