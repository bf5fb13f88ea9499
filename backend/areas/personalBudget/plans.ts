/*
 * Serves budgets, suggestions for them, and recurring payments. Budgets store only their limits;
 * what was spent is counted from the movements at each request, so it follows any change to them.
 * Recurring payments store a rule and `until`, the day up to which they are dealt with; `pass`
 * works from there and `daysOf` tells the days to come. Request bodies go through `budgetIn` and
 * `paymentIn`, which check them, and stored rows go out through `recordOf` and `paymentRecord`,
 * which add names.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuseFlat } from '../../api.ts';
import type { Customer } from '../../world.ts';
import { membershipLevel } from '../membership/levels.ts';
import {
  type Book,
  bookOf,
  categoryIn,
  daysOf,
  isThere,
  nextID,
  type PlannedBudget,
  pass,
  type Recurring,
  sum,
  today,
} from './book.ts';
import { addDays, addMonths, monthEnd, monthStart } from './days.ts';
import { amountIn, dayIn, find, movementsFor, needCategory, walletIn } from './lists.ts';

const base = 'budgeting-api/budget';
/**
 * The lowest membership level that gets suggestions; higher ones pass too.
 */
const gold = 1;

/**
 * A budget has a `from_date`, so `movementsFor` counts the whole group where its category stands
 * for one. Without a wallet it counts all wallets.
 */
const spentOf = (book: Book, { category, wallet, from_date, to_date }: Omit<PlannedBudget, 'id' | 'amount'>) =>
  sum(
    movementsFor(book, { category_id: String(category), wallet_id: wallet ?? undefined, from_date, to_date }).map(
      ({ amount }) => amount,
    ),
  );

/** A whole number from 1 up. */
function countIn(value: unknown, name: string): number {
  // Accepts 1 to 9999, as text or number. '0', '1.5', '01' and an empty field are refused.
  if (!/^[1-9]\d{0,3}$/.test(String(value)))
    throw refuseFlat('invalid', `Please enter a whole number from 1 up: ${name}.`);
  return Number(value);
}

/** What somebody wants to spend, and what comes again and again. */
export const plans: Area = (api, world) => {
  // Takes a budget without an id as well, since suggestions are shown in the same form before they
  // are saved.
  const recordOf = (book: Book, budget: Omit<PlannedBudget, 'id'>) => {
    const category = needCategory(book, budget.category);
    // Searched here and not with `walletIn`, which would refuse: a budget for all wallets has
    // none, and its wallet fields stay undefined.
    const wallet = book.wallets.find(({ wallet_id }) => wallet_id === budget.wallet);
    return {
      ...budget,
      current_amount: spentOf(book, budget).toFixed(2),
      is_end: budget.to_date < today(world),
      wallet_id: budget.wallet,
      wallet_type: wallet?.type,
      wallet_name: wallet?.name,
      wallet_sub_name: wallet?.sub_name,
      category_id: category.id,
      category_name: category.name,
      category_code: category.code,
      category_direction: category.direction,
    };
  };
  const budgetIn = (book: Book, body: Call['body']) => {
    const [from_date, to_date] = [dayIn(body.from_date), dayIn(body.to_date)];
    // The same day twice is fine: a budget may last one day.
    if (to_date < from_date) throw refuseFlat('invalid', 'A budget can’t end before it begins.');
    return {
      amount: amountIn(body.amount),
      category: needCategory(book, body.category).id,
      wallet: body.wallet ? walletIn(book, body.wallet).wallet_id : null,
      from_date,
      to_date,
    };
  };

  const budgetsFor = ({ customer, query: { from_date = '', to_date = '9999' } }: Call) => {
    const book = bookOf(world, customer);
    // Any overlap is enough: a budget for January is found when 2027-01-15 to 2027-02-15 is asked
    // for. `isThere` leaves out budgets whose wallet was removed.
    return book.budgets
      .filter((one) => isThere(book, one) && one.from_date <= to_date && one.to_date >= from_date)
      .map((budget) => recordOf(book, budget));
  };
  api.get(`${base}/budgets/`, budgetsFor);
  api.get(`${base}/budgets/summary/`, (call) =>
    budgetsFor(call).map(({ category_name, amount, current_amount }) => ({ category_name, amount, current_amount })),
  );

  /** Three whole months have to be known. */
  const hasHistory = (customer: Customer) =>
    membershipLevel(world, customer) >= gold &&
    bookOf(world, customer).wallets.some(
      ({ since, until }) => until && since && since <= addMonths(monthStart(today(world)), -3),
    );
  // One wallet with a long enough history will do. On 2027-05-20 it has to reach back to
  // 2027-02-01 or further, and the membership has to be Gold or above.
  api.get(`${base}/budgets/check-suggest/`, ({ customer }) => ({ status: hasHistory(customer) ? 'ok' : 'not_enough' }));
  api.get(`${base}/budgets/suggest/`, ({ customer, query }) => {
    const book = bookOf(world, customer);
    if (!hasHistory(customer)) return [];
    const from_date = monthStart(today(world));
    // The running month is left out because it is incomplete: on 2027-05-20 this is 2027-02-01 to
    // 2027-04-30.
    const before = { from_date: addMonths(from_date, -3), to_date: addDays(from_date, -1) };
    // Uncategorised spending is skipped, as a budget for it would say little about where the money
    // goes.
    const spent = movementsFor(book, { ...before, wallet_id: query.wallet_id }).filter(
      ({ direction, category }) => direction === 'expense' && categoryIn(book, category)?.code !== 'others',
    );
    const to_date = monthEnd(from_date);
    const isPlanned = (category: number) =>
      book.budgets.some(
        (one) => one.category === category && one.wallet === query.wallet_id && one.from_date === from_date,
      );
    // Each category is suggested once, and the three with the largest amounts are kept. Dividing
    // by 30 takes the average of three months and counts it in tens: 1234.56 gives 41.152, rounded
    // up to 42, so '420.00'.
    return [...new Set(spent.map(({ category }) => category))]
      .filter((category) => !isPlanned(category))
      .map((category) => ({
        category,
        wallet: query.wallet_id ?? null,
        from_date,
        to_date,
        // A month's average, to ten dollars.
        amount: sum(spent.filter((one) => one.category === category).map(({ amount }) => amount))
          .div(30)
          .integerValue(BigNumber.ROUND_UP)
          .times(10)
          .toFixed(2),
      }))
      .sort((one, other) => Number(other.amount) - Number(one.amount))
      .slice(0, 3)
      .map((budget) => recordOf(book, budget));
  });

  api.get(`${base}/budgets/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    return recordOf(book, find(book.budgets, params.id));
  });
  api.post(`${base}/budgets/`, ({ customer, body }) => {
    const book = bookOf(world, customer);
    const budget = { id: nextID(book), ...budgetIn(book, body) };
    book.budgets.push(budget);
    return recordOf(book, budget);
  });
  api.put(`${base}/budgets/:id/`, ({ customer, params, body }) => {
    const book = bookOf(world, customer);
    // `budgetIn` throws before `Object.assign` writes, so a refused change leaves the budget
    // whole. It returns no id, so the old one stays.
    return recordOf(book, Object.assign(find(book.budgets, params.id), budgetIn(book, body)));
  });
  api.delete(`${base}/budgets/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    const budget = find(book.budgets, params.id);
    book.budgets = book.budgets.filter((one) => one !== budget);
    return true;
  });

  // `until` is bookkeeping and is kept out of the answer. Category and wallet are ids in the book
  // and become small objects here.
  const paymentRecord = (book: Book, { until: _until, ...payment }: Recurring) => {
    const { id, name, code, direction } = needCategory(book, payment.category);
    const wallet = walletIn(book, payment.wallet);
    return {
      ...payment,
      category: { id, name, code, direction },
      wallet: { id: wallet.wallet_id, type: wallet.type, name: wallet.name, sub_name: wallet.sub_name },
    };
  };
  const paymentIn = (book: Book, body: Call['body']) => {
    // The payment takes its direction from the category, as transactions do.
    const category = needCategory(book, body.category);
    const end = String(body.frequency_end_option);
    if (!['daily', 'weekly', 'monthly', 'yearly'].includes(body.frequency)) throw refuseFlat('invalid', 'How often?');
    // The end date and the number of times are read only when the chosen end option needs them.
    // Otherwise they become null, so a leftover value in the request is neither checked nor
    // stored.
    return {
      wallet: walletIn(book, body.wallet).wallet_id,
      category: category.id,
      direction: category.direction,
      amount: amountIn(body.amount),
      note: String(body.note ?? ''),
      from_date: dayIn(body.from_date),
      frequency: String(body.frequency),
      frequency_every: countIn(body.frequency_every, 'every'),
      frequency_end_option: end,
      frequency_end_at: end === 'until' ? dayIn(body.frequency_end_at) : null,
      frequency_for: end === 'for' ? countIn(body.frequency_for, 'times') : null,
    };
  };
  api.get(`${base}/recurring-payments/upcoming/`, ({ customer, query }) => {
    const book = bookOf(world, customer);
    const { to_date, wallet_id } = query;
    // Filtering has to come first: `paymentRecord` refuses when a wallet can't be found, and one
    // such payment would fail the whole list.
    const payments = book.payments.filter((one) => isThere(book, one) && (!wallet_id || one.wallet === wallet_id));
    // Two forms of answer: without `to_date` each payment once, under `results`; with it a plain
    // array with one row for each day that is coming.
    if (!to_date) return { results: payments.map((payment) => paymentRecord(book, payment)) };
    // A weekly payment that runs two times from tomorrow gives two rows when sixty days are asked
    // for. Rows of different payments are then mixed by day.
    return payments
      .flatMap((payment) =>
        daysOf(payment, today(world), to_date).map((transaction_at) => ({
          ...paymentRecord(book, payment),
          transaction_at,
        })),
      )
      .sort((one, other) => (one.transaction_at > other.transaction_at ? 1 : -1));
  });
  api.get(`${base}/recurring-payments/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    return paymentRecord(book, find(book.payments, params.id));
  });
  api.post(`${base}/recurring-payments/`, ({ customer, body }) => {
    const book = bookOf(world, customer);
    const given = paymentIn(book, body);
    // Nothing is dealt with yet, so `until` is the day before the first: a start on 2027-01-10
    // gives 2027-01-09. With the first day itself, that day would count as done.
    const payment = { id: nextID(book), ...given, until: addDays(given.from_date, -1) };
    book.payments.push(payment);
    // One that begins today is due.
    pass(world, customer);
    return paymentRecord(book, payment);
  });
  api.put(`${base}/recurring-payments/:id/`, ({ customer, params, body }) => {
    const book = bookOf(world, customer);
    // `paymentIn` gives no `until`, so the stored one survives the change and days already written
    // down aren't written again.
    return paymentRecord(book, Object.assign(find(book.payments, params.id), paymentIn(book, body)));
  });
  api.delete(`${base}/recurring-payments/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    const payment = find(book.payments, params.id);
    // Only the rule goes; transactions it has already written stay in the book.
    book.payments = book.payments.filter((one) => one !== payment);
    return true;
  });
};
