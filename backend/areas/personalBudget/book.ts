import BigNumber from 'bignumber.js';
import { refuseFlat } from '../../api.ts';
import { second } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { type Bank, banksOf } from '../bank.ts';
import { dayFor } from '../outside.ts';
import { type Category, categoryByCode, type Direction, systemCategories } from './categories.ts';
import { addDays, addMonths, type Day, monthStart } from './days.ts';
import { eachDay, type Payment, paymentsOn } from './feed.ts';

export interface Wallet {
  wallet_id: string;
  type: 'cash' | 'linked_bank';
  name: string;
  sub_name: string;
  plaid_id?: number;
  error_code?: string;
  /** What was there before the first movement that is known. */
  opening: string;
  /** Of a bank: when its movements will have come, and the first and the last day of those that have. */
  arrives?: number;
  since?: Day;
  until?: Day;
  busy?: number;
  isExtended?: boolean;
  /** Which debts the bank tells of. */
  owes?: 'cards' | 'all';
}

export interface Movement extends Omit<Payment, 'category'> {
  id: number;
  wallet: string;
  category: number;
}

export interface PlannedBudget {
  id: number;
  amount: string;
  category: number;
  wallet: string | null;
  from_date: Day;
  to_date: Day;
}

export interface Recurring {
  id: number;
  wallet: string;
  category: number;
  direction: Direction;
  amount: string;
  note: string;
  from_date: Day;
  frequency: string;
  frequency_every: number;
  frequency_end_option: string;
  frequency_end_at: Day | null;
  frequency_for: number | null;
  /** The last day whose movements were made. */
  until: Day;
}

export interface Rule {
  name: string;
  category: number;
  lookup_option: string;
}

/** All that somebody's budget is reckoned from. */
export interface Book {
  wallets: Wallet[];
  movements: Movement[];
  categories: Category[];
  budgets: PlannedBudget[];
  payments: Recurring[];
  rules: Rule[];
  answers: object[];
  lastID: number;
}

export const today = (world: World): Day => dayFor(world);

export const bookOf = (world: World, { ID }: Customer) =>
  world.keep<Book>(`budget.${ID}`, () => ({
    wallets: [{ wallet_id: `cash-${ID}`, type: 'cash', name: 'Cash', sub_name: '', opening: '0' }],
    movements: [],
    categories: [],
    budgets: [],
    payments: [],
    rules: [],
    answers: [],
    lastID: ID * 100_000,
  }));

export function nextID(book: Book) {
  book.lastID += 1;
  return book.lastID;
}

/** What belongs to a wallet that was unlinked waits until that is linked again. */
export const isThere = (book: Book, { wallet }: { wallet: string | null }) =>
  wallet === null || book.wallets.some(({ wallet_id }) => wallet_id === wallet);

export const allCategories = (book: Book) => [...systemCategories, ...book.categories];
export const categoryIn = (book: Book, id: unknown) => allCategories(book).find((one) => one.id === Number(id));

export const signed = ({ amount, direction }: Pick<Movement, 'amount' | 'direction'>) =>
  new BigNumber(amount).times(direction === 'income' ? 1 : -1);
export const sum = (amounts: BigNumber.Value[]) =>
  amounts.reduce<BigNumber>((total, amount) => total.plus(amount), new BigNumber(0));

const matches: Record<string, (text: string, name: string) => boolean> = {
  exact: (text, name) => text === name,
  startswith: (text, name) => text.startsWith(name),
  endswith: (text, name) => text.endsWith(name),
  contains: (text, name) => text.includes(name),
};

/** Files what nobody has filed yet. Money that came in is never filed as spent. */
function file(book: Book, movement: Movement) {
  if (categoryIn(book, movement.category)?.code !== 'others') return;
  const rule = book.rules.findLast(
    ({ name, category, lookup_option }) =>
      categoryIn(book, category)?.direction === movement.direction &&
      matches[lookup_option]?.(movement.note.toLowerCase(), name.toLowerCase()),
  );
  if (rule) movement.category = rule.category;
}

export function add(book: Book, movement: Omit<Movement, 'id'>) {
  const added = { ...movement, id: nextID(book) };
  file(book, added);
  book.movements.push(added);
  return added;
}

/** What a bank tells of is what it is. */
export const otherDirection = refuseFlat(
  'invalid',
  'Money that was spent can’t be filed as income, nor the other way round.',
);

export function addRule(book: Book, { name = '', category, lookup_option = '' }: Partial<Rule>) {
  if (!name.trim()) throw refuseFlat('invalid', 'There is no note to compare with.');
  const known = categoryIn(book, category);
  const isLike = matches[lookup_option];
  if (!known || !isLike) throw refuseFlat('invalid', 'Please choose a category.');
  const like = book.movements.filter(({ note }) => isLike(note.toLowerCase(), name.toLowerCase()));
  if (like.length > 0 && like.every(({ direction }) => direction !== known.direction)) {
    throw otherDirection;
  }
  book.rules.push({ name, category: known.id, lookup_option });
  for (const movement of book.movements) file(book, movement);
}

/** What a bank has told of some days. Its balance is what it is: only where the known part begins moves. */
export function bring(book: Book, wallet: Wallet, from: Day, to: Day) {
  // Wages and rent go through one account only.
  const isMain = book.wallets.find(({ type }) => type === 'linked_bank') === wallet;
  const brought: BigNumber[] = [];
  for (const day of eachDay(from, to)) {
    for (const { category, ...payment } of paymentsOn(wallet.wallet_id, day, wallet.busy ?? 4, isMain)) {
      brought.push(signed(add(book, { ...payment, wallet: wallet.wallet_id, category: category.id })));
    }
  }
  return sum(brought);
}

/** A bank has gone from the customer's profile, or lets nobody in any more. */
export function errorOf(world: World, customer: Customer, { type, plaid_id, error_code }: Wallet) {
  const isGone = type === 'linked_bank' && !banksOf(world, customer).some(({ ID }) => ID === plaid_id);
  return isGone ? 'invalid_credential' : error_code;
}

const importTime = 30 * second;
/** Of the month that runs; of three more once the customer asks for them. */
const olderMonths = 3;

export function addBank(world: World, book: Book, bank: Bank, given: Partial<Wallet> = {}) {
  const wallet: Wallet = {
    // Linked again, it finds the budgets that were made for it.
    wallet_id: `bank-${bank.ID}`,
    type: 'linked_bank',
    name: bank.InstitutionName,
    sub_name: bank.AccountMask,
    plaid_id: bank.ID,
    opening: '3200.00',
    arrives: world.clock.now() + importTime,
    since: monthStart(today(world)),
    ...given,
  };
  book.wallets.push(wallet);
  return wallet;
}

export const isProcessing = (world: World, { arrives = 0 }: Wallet) => arrives > world.clock.now();

/** Three more months: the balance stays what it is. */
export function extend(book: Book, wallet: Wallet) {
  if (wallet.isExtended || !wallet.since) return;
  const since = addMonths(wallet.since, -olderMonths);
  const brought = wallet.until ? bring(book, wallet, since, addDays(wallet.since, -1)) : new BigNumber(0);
  Object.assign(wallet, { isExtended: true, since, opening: new BigNumber(wallet.opening).minus(brought).toFixed(2) });
}

/** The days on which a payment comes, from the day after `after` to `to`. */
export function daysOf(payment: Recurring, after: Day, to: Day): Day[] {
  const { from_date, frequency, frequency_every: every, frequency_end_option: end } = payment;
  const last =
    end === 'until' && payment.frequency_end_at && payment.frequency_end_at < to ? payment.frequency_end_at : to;
  const most = end === 'for' ? (payment.frequency_for ?? 1) : Number.POSITIVE_INFINITY;
  const dayNumber = (count: number): Day => {
    if (frequency === 'daily') return addDays(from_date, count * every);
    if (frequency === 'weekly') return addDays(from_date, count * every * 7);
    return addMonths(from_date, count * every * (frequency === 'yearly' ? 12 : 1));
  };
  const found: Day[] = [];
  for (let count = 0, day = dayNumber(0); count < most && day <= last; count += 1, day = dayNumber(count)) {
    if (day > after) found.push(day);
  }
  return found;
}

/** What has happened since somebody last looked: banks have told more, and payments were due. */
export function pass(world: World, customer: Customer) {
  const book = bookOf(world, customer);
  const now = today(world);
  for (const wallet of book.wallets) {
    if (!wallet.since || isProcessing(world, wallet) || errorOf(world, customer, wallet)) continue;
    const from = wallet.until ? addDays(wallet.until, 1) : wallet.since;
    if (from <= now) bring(book, wallet, from, now);
    wallet.until = now;
  }
  for (const payment of book.payments.filter((one) => isThere(book, one))) {
    const { wallet, category, direction, amount, note } = payment;
    for (const day of daysOf(payment, payment.until, now)) {
      add(book, { wallet, category, direction, amount, note, transaction_at: `${day}T00:00:00` });
    }
    if (payment.until < now) payment.until = now;
  }
}

export const uncategorised = (direction: Direction) => categoryByCode('others', direction).id;
