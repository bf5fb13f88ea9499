/*
 * Reckons a budget's figures: totals of a period, by category and by month, and the liabilities of
 * linked banks. The summaries turn the asked type and range into two days and gather rows for
 * them, from movements or, for a period still to come, from planned payments. The months use
 * movements alone. Sums stay exact numbers until they are written out with two decimals.
 */
import type { Area, Call } from '../../api.ts';
import type { Customer } from '../../world.ts';
import { type Book, bookOf, categoryIn, daysOf, isThere, signed, sum, today } from './book.ts';
import type { Direction } from './categories.ts';
import { addMonths, spanOf } from './days.ts';
import { liabilitiesOf } from './liabilities.ts';
import { movementsFor } from './lists.ts';

const base = 'budgeting-api/budget';

type Amounts = { amount: string; direction: Direction; category: number }[];
/**
 * Movements and planned payments both fit the shape above, so one sum serves either. Rows of
 * another direction are left out, not subtracted.
 */
const of = (rows: Amounts, direction: string) =>
  sum(rows.filter((row) => row.direction === direction).map(({ amount }) => amount));

/** Everything here is reckoned from the movements, so that all figures agree. */
export const reports: Area = (api, world) => {
  /** A period that is still to come holds what is planned until its end. */
  const rowsOf = (book: Book, { wallet }: Call['query'], [from_date, to_date]: [string, string]): Amounts => {
    // Days are compared as text, which works as long as they are written year first. A period that
    // starts today counts as begun.
    if (from_date <= today(world)) return movementsFor(book, { wallet, from_date, to_date });
    // A payment gives one row for each of its days: three days make three rows of the same amount.
    // The days are reckoned from today, not from the period's start.
    return book.payments
      .filter((payment) => isThere(book, payment) && (!wallet || payment.wallet === wallet))
      .flatMap((payment) => daysOf(payment, today(world), to_date).map(() => payment));
  };
  // What the wallets held when a day began: their opening amounts and all earlier movements. The
  // comparison is strict, so that a movement on the period's first day isn't counted both here and
  // in the period.
  const before = (book: Book, wallet: string | undefined, day: string) =>
    sum([
      ...book.wallets.filter(({ wallet_id }) => !wallet || wallet_id === wallet).map(({ opening }) => opening),
      ...movementsFor(book, { wallet })
        .filter(({ transaction_at }) => transaction_at < day)
        .map(signed),
    ]);

  api.get(`${base}/transactions/summary/`, ({ customer, query }) => {
    const book = bookOf(world, customer);
    const span = spanOf(query.type, query.range);
    const rows = rowsOf(book, query, span);
    const [income, expense] = [of(rows, 'income'), of(rows, 'expense')];
    const previous = before(book, query.wallet, span[0]);
    // With 100 before, an income of 50 and an expense of 30, balance is 120, while current_balance
    // is 20: the period alone.
    return {
      from_date: query.type === 'all' ? null : span[0],
      to_date: query.type === 'all' ? null : span[1],
      previous_balance: previous.toFixed(2),
      balance: previous.plus(income).minus(expense).toFixed(2),
      current_balance: income.minus(expense).toFixed(2),
      income_amount: income.toFixed(2),
      expense_amount: expense.toFixed(2),
    };
  });

  api.get(`${base}/transactions/summary-by-category/`, ({ customer, query }) => {
    const book = bookOf(world, customer);
    const rows = rowsOf(book, query, spanOf(query.type, query.range)).filter(
      ({ direction }) => direction === query.direction,
    );
    return [...new Set(rows.map(({ category }) => category))]
      .map((id) => {
        const { name, code, direction } = categoryIn(book, id) ?? {};
        // This is text from here on, so the sort below turns it back into numbers. As text, 9.00
        // would stand above 10.00.
        const amount = sum(rows.filter(({ category }) => category === id).map((row) => row.amount)).toFixed(2);
        return { category_id: id, category_name: name, category_code: code, direction, amount };
      })
      .sort((one, other) => Number(other.amount) - Number(one.amount));
  });

  api.get(`${base}/transactions/group-by/`, ({ customer, query: { from_dt = '', to_dt = '' } }) => {
    const book = bookOf(world, customer);
    const months: object[] = [];
    // Asked for March to May on the 20th of April, the loop gives March and April: a month counts
    // from its first day.
    const now = today(world);
    // Nothing is known of months to come: not even that nothing will be spent.
    for (let month = `${from_dt}-01`; month.slice(0, 7) <= to_dt && month <= now; month = addMonths(month, 1)) {
      const [from_date, to_date] = spanOf('month', month.slice(0, 7));
      const rows = movementsFor(book, { from_date, to_date });
      months.push({
        transaction_at: month,
        income_amount: of(rows, 'income').toFixed(2),
        expense_amount: of(rows, 'expense').toFixed(2),
      });
    }
    return months;
  });

  // Wallets of other types are passed over. An id that fits no linked bank gives an empty list,
  // not a refusal.
  const owed = (customer: Customer, id: string | undefined) =>
    bookOf(world, customer)
      .wallets.filter(({ type, wallet_id }) => type === 'linked_bank' && (!id || wallet_id === id))
      .map((wallet) => liabilitiesOf(wallet, today(world)));
  api.get(`${base}/liabilities/`, ({ customer, query }) => ({ results: owed(customer, query.wallet_id) }));
};
