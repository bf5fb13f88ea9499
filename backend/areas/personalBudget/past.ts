/*
 * Gives certain customers a ready-made history: linked banks, cash entries, budgets and a
 * recurring payment, chosen by customer id. `livePast` is the way in and runs a customer's entry
 * once per world. The entries use small helpers that write straight into the customer's book.
 * Dates are counted back from today in the world's clock, so the history is equally fresh whenever
 * it is made. Banks have to be linked before they are watched, and watched before a budget can
 * name their wallet.
 */
import { day } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { account, type Bank, banksOf } from '../bank.ts';
import { addPoints } from '../membership/book.ts';
import { add, addBank, type Book, bookOf, bring, nextID, pass, today, type Wallet } from './book.ts';
import { categoryByCode, type Direction } from './categories.ts';
import { addDays, addMonths, monthEnd, monthStart } from './days.ts';

/** An account that they linked in their profile. */
function link(world: World, customer: Customer, given: Partial<Bank>) {
  // The id comes from the customer and the number of banks so far: customer 1170 without a bank
  // gets 11700. The first bank becomes the default, and `given` is spread last so that it wins
  // over both.
  const banks = banksOf(world, customer);
  const isFirst = banks.length === 0;
  const linked = account(customer.ID * 10 + banks.length, {
    ...(!isFirst && { AccountID: `summit-${customer.ID}` }),
    IsDefault: isFirst,
    ...given,
  });
  banks.push(linked);
  return linked;
}

/** A bank whose movements came long ago. */
const watch = (world: World, book: Book, bank: Bank, given: Partial<Wallet>) =>
  addBank(world, book, bank, { arrives: 0, ...given });

/**
 * Days are counted back from today, and amounts are text so that cents stay exact. Without a
 * direction the entry is an expense.
 */
type Entry = [daysAgo: number, amount: string, code: string, note: string, direction?: Direction];

function enter(world: World, customer: Customer, entries: Entry[]) {
  const book = bookOf(world, customer);
  const wallet = `cash-${customer.ID}`;
  for (const [ago, amount, code, note, direction = 'expense'] of entries) {
    const transaction_at = `${addDays(today(world), -ago)}T00:00:00`;
    // The direction goes into the category lookup too, because a code such as 'others' exists for
    // both expense and income.
    add(book, { wallet, amount, direction, note, transaction_at, category: categoryByCode(code, direction).id });
  }
}

const plan = (world: World, book: Book, wallet: string, code: string, amount: string, monthsAgo = 0) => {
  // A budget covers one whole month. With today 2027-03-15 and `monthsAgo` 1 it runs from
  // 2027-02-01 to 2027-02-28.
  const from_date = addMonths(monthStart(today(world)), -monthsAgo);
  const category = categoryByCode(code).id;
  book.budgets.push({ id: nextID(book), amount, category, wallet, from_date, to_date: monthEnd(from_date) });
};

const pocketMoney: Entry[] = [
  [0, '4.80', 'food_beverage_store', 'The Early Kettle'],
  [2, '31.15', 'supermarkets', 'Farmers’ market'],
  [5, '120.00', 'slide_job', 'Lawn for the Hendersons', 'income'],
  [9, '18.50', 'recreation', 'Minigolf'],
  [24, '60.00', 'education', 'Guitar lesson'],
  [36, '200.00', 'others', 'Found in the winter coat', 'income'],
];

/** What each of them has behind them when the platform starts. */
const pasts: Record<number, (world: World, customer: Customer, book: Book) => void> = {
  // A linked bank, and no budget yet.
  1170: (world, customer) => {
    link(world, customer, {});
  },
  1171: (world, customer, book) => {
    enter(world, customer, pocketMoney);
    plan(world, book, `cash-${customer.ID}`, 'food_drinks', '40');
  },
  // Fourteen months with two banks: three thousand movements.
  1172: (world, customer, book) => {
    const now = today(world);
    // Starts on the first of a month: from 2028-03-15 it goes back to 2027-01-01.
    const since = addMonths(monthStart(now), -14);
    const main = link(world, customer, { InstitutionName: 'Harbor Bank of Southern California' });
    const savings = link(world, customer, { InstitutionName: 'Summit Trust', AccountMask: '0937', AccountName: '' });
    const known = { since, isExtended: true } as const;
    const first = watch(world, book, main, { ...known, busy: 9, opening: '1250000.00', owes: 'all' });
    const second = watch(world, book, savings, { ...known, busy: 5, opening: '64000.00', owes: 'cards' });
    enter(world, customer, pocketMoney);
    // Both banks are watched by now, so this run finds them in the book.
    pass(world, customer);
    plan(world, book, first.wallet_id, 'supermarkets', '900');
    plan(world, book, first.wallet_id, 'payment', '1200');
    plan(world, book, second.wallet_id, 'food_beverage_store', '250');
    plan(world, book, first.wallet_id, 'supermarkets', '800', 1);
    addPoints(world, customer, 30_000, 'saving_termdeposit', world.clock.now() - 20 * day);
    const rent = { wallet: first.wallet_id, category: categoryByCode('recreation').id, direction: 'expense' } as const;
    // The first day lies two months before the day after tomorrow's next day, so a payment is
    // always just ahead: on 2027-01-15 it began 2026-11-18 and falls due again 2027-01-18. `until`
    // is today, which marks the earlier days as dealt with.
    book.payments.push({
      ...rent,
      id: nextID(book),
      amount: '15.99',
      note: 'Films at home',
      from_date: addMonths(addDays(now, 3), -2),
      frequency: 'monthly',
      frequency_every: 1,
      frequency_end_option: 'forever',
      frequency_end_at: null,
      frequency_for: null,
      until: now,
    });
  },
  // Sees the month that runs; for more he would have to be Gold.
  1173: (world, customer, book) => {
    watch(world, book, link(world, customer, { InstitutionName: 'Pine Street Bank', AccountMask: '3390' }), {
      busy: 6,
    });
    enter(world, customer, pocketMoney);
  },
  // Her bank lets nobody in any more.
  1174: (world, customer, book) => {
    const now = today(world);
    const wallet = watch(world, book, link(world, customer, {}), { since: addMonths(monthStart(now), -1) });
    // Movements are brought up to four days ago, and `until` is set to that same day along with
    // the error. As `since` is the first of last month, the span is never empty: on 2027-03-02 it
    // runs from 2027-02-01 to 2027-02-26.
    bring(book, wallet, wallet.since ?? now, addDays(now, -4));
    Object.assign(wallet, { until: addDays(now, -4), error_code: 'invalid_credential' });
  },
  1001: (world, customer, book) => {
    const [bank] = banksOf(world, customer);
    // Uses a bank this customer already has instead of linking one. Without a bank the cash
    // entries and the budget are still made.
    if (bank) watch(world, book, bank, { since: addMonths(monthStart(today(world)), -3), isExtended: true });
    enter(world, customer, pocketMoney);
    plan(world, book, `cash-${customer.ID}`, 'food_drinks', '120');
  },
};

/** Made at their first request: nobody else waits for it. */
export function livePast(world: World, customer: Customer) {
  const lived = world.keep('budgetPasts', () => new Set<number>());
  if (lived.has(customer.ID)) return;
  // Marked before the work begins, so a further call for this customer returns at once and nothing
  // is entered twice.
  lived.add(customer.ID);
  // For a customer without an entry the optional call is skipped together with its arguments, so
  // `bookOf` isn't called here.
  pasts[customer.ID]?.(world, customer, bookOf(world, customer));
}
