/*
 * Serves transactions and categories, and holds the input checks and the movement search that
 * other parts of the area import. A request is read by checks that either return a clean value or
 * throw a refusal; then the customer's book is changed in place and the row is turned into a
 * record for the answer. Movements hold only a category id and a wallet id, so names and codes are
 * looked up anew for each answer. Handlers finish their checks before they write, so a refused
 * request leaves the rows as they were.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuseFlat } from '../../api.ts';
import type { Customer } from '../../world.ts';
import {
  add,
  addRule,
  allCategories,
  type Book,
  bookOf,
  categoryIn,
  type Movement,
  nextID,
  otherDirection,
  uncategorised,
} from './book.ts';
import { type Category, groups } from './categories.ts';

const base = 'budgeting-api/budget';

/** An amount as people type it, to the cent. */
export function amountIn(value: unknown): string {
  // Thousands separators go first, then the rest has to be a number: '1,234.569' becomes
  // '1234.56', cut and not rounded up. A missing value reads as NaN and is refused like any other
  // text.
  const amount = new BigNumber(String(value ?? '').replaceAll(',', ''));
  // Zero passes here, since a budget may be zero; `given` refuses it for transactions.
  if (!amount.isFinite() || amount.isNegative() || amount.gt(1e12))
    throw refuseFlat('invalid', 'Please enter an amount.');
  return amount.toFixed(2, BigNumber.ROUND_DOWN);
}
export function walletIn(book: Book, id: unknown) {
  const wallet = book.wallets.find(({ wallet_id }) => wallet_id === id);
  if (!wallet) throw refuseFlat('invalid', 'This wallet is no longer there.');
  return wallet;
}
export function needCategory(book: Book, id: unknown): Category {
  const category = categoryIn(book, id);
  if (!category) throw refuseFlat('invalid', 'Please choose a category.');
  return category;
}
export function dayIn(value: unknown): string {
  // Ten characters are kept so that a stored time can be sent back as it is: '2027-01-31T00:00:00'
  // gives '2027-01-31'.
  const day = String(value ?? '').slice(0, 10);
  // The pattern settles the form, and `Date.parse` turns down what has the form but is no date,
  // such as '2027-13-01'.
  if (!/^\d{4}-\d\d-\d\d$/.test(day) || Number.isNaN(Date.parse(day)))
    throw refuseFlat('invalid', 'Please choose a day.');
  return day;
}

export function find<Row extends { id: number }>(rows: Row[], id: string | undefined): Row {
  // Ids come from the path as text. A missing or non-numeric one becomes NaN, which equals no id,
  // and ends in the 404.
  const found = rows.find((row) => row.id === Number(id));
  if (!found) throw refuseFlat('not_found', 'This is no longer there.', 404);
  return found;
}

/** What a budget counts: its category and, where that stands for a group, all in the group. */
function isIn(book: Book, movement: Pick<Movement, 'category'>, categoryID: unknown): boolean {
  if (movement.category === Number(categoryID)) return true;
  // Each group is represented by a category of its own, `category_id`. Asked for that one, a
  // movement also counts when its category belongs to the group.
  const group = groups.find(({ category_id }) => category_id === Number(categoryID));
  return group !== undefined && categoryIn(book, movement.category)?.group === group.id;
}

/** The newest first. A category's whole history is its own; for some days it is what a budget counts. */
export function movementsFor(book: Book, query: Call['query']): Movement[] {
  // The open ends work by text order: every day sorts after the empty start and before '9999'.
  // `wallet` is read only when `wallet_id` is not given.
  const { wallet_id = query.wallet, category_id, from_date = '', to_date = '9999' } = query;
  const belongs = (one: Movement) => (from_date ? isIn(book, one, category_id) : one.category === Number(category_id));
  // Times are cut to their day before comparing; otherwise '2027-01-31T00:00:00' would sort after
  // a `to_date` of '2027-01-31' and the last day would be lost. `filter` makes a new array, so
  // sorting leaves the book's own order alone. At equal times the higher id comes first.
  return book.movements
    .filter(
      (one) =>
        (!wallet_id || one.wallet === wallet_id) &&
        (!category_id || belongs(one)) &&
        one.transaction_at.slice(0, 10) >= from_date &&
        one.transaction_at.slice(0, 10) <= to_date,
    )
    .sort((one, other) => other.transaction_at.localeCompare(one.transaction_at) || other.id - one.id);
}

/** Categories, and what was spent and earned. */
export const lists: Area = (api, world) => {
  const recordOf = (book: Book, { wallet, ...movement }: Movement) => {
    // A movement whose category can't be found is shown under the uncategorised one of its
    // direction; the stored row is not changed.
    const { name, code } = categoryIn(book, movement.category) ?? needCategory(book, uncategorised(movement.direction));
    return { ...movement, wallet_id: wallet, category_name: name, category_code: code };
  };

  api.get(`${base}/transactions/`, ({ customer, query }) => {
    const book = bookOf(world, customer);
    return { results: movementsFor(book, query).map((movement) => recordOf(book, movement)) };
  });
  api.get(`${base}/all-transactions/`, ({ customer, query }) => {
    const book = bookOf(world, customer);
    return movementsFor(book, query).map((movement) => recordOf(book, movement));
  });
  api.get(`${base}/transactions/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    return recordOf(book, find(book.movements, params.id));
  });
  const given = (book: Book, body: Call['body']) => {
    // The direction is taken from the category and not from the request, so the two can't
    // disagree.
    const { id, direction } = needCategory(book, body.category);
    const amount = amountIn(body.amount);
    // Checked after cutting to cents, so '0.004' is refused as well: it has become '0.00'.
    if (Number(amount) === 0) throw refuseFlat('invalid', 'Please enter an amount.');
    const transaction_at = `${dayIn(body.transaction_at)}T00:00:00`;
    return { amount, direction, category: id, note: String(body.note ?? ''), transaction_at };
  };
  api.post(`${base}/transactions/`, ({ customer, body }) => {
    const book = bookOf(world, customer);
    return recordOf(book, add(book, { ...given(book, body), wallet: walletIn(book, body.wallet).wallet_id }));
  });
  api.put(`${base}/transactions/:id/`, ({ customer, params, body }) => {
    const book = bookOf(world, customer);
    const movement = find(book.movements, params.id);
    const wallet = walletIn(book, body.wallet);
    const changed = given(book, body);
    // In a wallet that isn't cash, an expense stays an expense: only a category of the same
    // direction is accepted. This stands before `Object.assign`, so a refusal changes nothing.
    if (wallet.type !== 'cash' && changed.direction !== movement.direction) throw otherDirection;
    return recordOf(book, Object.assign(movement, changed, { wallet: wallet.wallet_id }));
  });
  api.delete(`${base}/transactions/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    const movement = find(book.movements, params.id);
    if (walletIn(book, movement.wallet).type !== 'cash') throw refuseFlat('invalid', 'A bank’s transaction stays.');
    book.movements = book.movements.filter((one) => one !== movement);
    return true;
  });

  api.get(`${base}/transactions/:id/suggest-category-name/`, ({ customer, params }) => {
    const { note } = find(bookOf(world, customer).movements, params.id);
    // Takes runs of at least four plain letters: 'Guitar lesson, at home' suggests Guitar, Lesson
    // and Home, while 'at' is too short. Without a match the answer is an empty list.
    const words = note.toLowerCase().match(/[a-z]{4,}/g) ?? [];
    return [...new Set(words)].map((word) => word.charAt(0).toUpperCase() + word.slice(1)).slice(0, 4);
  });
  api.post(`${base}/category-mappings/`, ({ customer, body }) => {
    addRule(bookOf(world, customer), body);
    return body;
  });

  const withGroup = (category: Category) => {
    const group = groups.find(({ id }) => id === category.group);
    return { ...category, group_id: group?.id, group_name: group?.name, group_code: group?.code };
  };
  api.get(`${base}/category-groups/`, ({ customer, query }) => {
    const book = bookOf(world, customer);
    // Without a `direction` in the query no group matches, and the list is empty.
    return groups
      .filter(({ direction }) => direction === query.direction)
      .map(({ id, name, code, category_id }) => ({
        id,
        name,
        code,
        category_id,
        categories: allCategories(book).filter(({ group }) => group === id),
      }));
  });
  api.get(`${base}/categories/:id/`, ({ customer, params }) =>
    withGroup(find(allCategories(bookOf(world, customer)), params.id)),
  );
  const named = (customer: Customer, body: Call['body']) => {
    const name = String(body.name ?? '').trim();
    const group = groups.find(({ id }) => id === Number(body.group));
    if (!name) throw refuseFlat('invalid', 'Please enter a name.');
    // The group decides code and direction; the direction sent along only has to agree with it.
    if (!group || group.direction !== body.direction) throw refuseFlat('invalid', 'Please choose a parent category.');
    return {
      name,
      code: group.code,
      direction: group.direction,
      description: name,
      group: group.id,
      user_id: customer.ID,
    };
  };
  api.post(`${base}/categories/`, ({ customer, body }) => {
    const book = bookOf(world, customer);
    const category = { id: nextID(book), ...named(customer, body) };
    book.categories.push(category);
    return withGroup(category);
  });
  api.put(`${base}/categories/:id/`, ({ customer, params, body }) => {
    const book = bookOf(world, customer);
    // Looked up in `book.categories` and not in `allCategories`, as reading does: an id that only
    // the latter knows gets a 404 here and in the delete below.
    const category = find(book.categories, params.id);
    const next = named(customer, body);
    // Movements carry their own direction, so turning a category that is in use would leave them
    // contradicting it. An unused one may turn.
    const isUsed = book.movements.some((movement) => movement.category === category.id);
    if (next.direction !== category.direction && isUsed) {
      throw refuseFlat('invalid', 'This category has transactions: they can’t change their direction.');
    }
    return withGroup(Object.assign(category, next));
  });
  api.delete(`${base}/categories/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    const category = find(book.categories, params.id);
    // What was filed under it is filed under its group.
    const heir = groups.find(({ id }) => id === category.group)?.category_id ?? uncategorised(category.direction);
    // The spread array is new but its rows are the book's own objects, so the assignment reaches
    // the book. Budgets and payments need this above all: their records refuse a category that
    // can't be found.
    for (const one of [...book.movements, ...book.budgets, ...book.payments, ...book.rules]) {
      if (one.category === category.id) one.category = heir;
    }
    book.categories = book.categories.filter((one) => one !== category);
    return true;
  });
};
