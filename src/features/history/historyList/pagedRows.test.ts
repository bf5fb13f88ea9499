/*
 * Drives PagedRows through a fake server whose answers are held back until a test releases them,
 * so each test decides the order in which pages arrive, fail or overtake each other. A test puts a
 * question with load, more, renew or retry, then settles it through last() or asked[n], and looks
 * at the rows and at the pages that were asked for. Rows are bare ids counted from 1, so a
 * missing, doubled or misplaced one shows up in a comparison with numbers(). The last two tables
 * try readPage alone on the shapes an answer can have.
 */
import { type Page, readPage } from './page';
import { type Filter, PagedRows } from './pagedRows';

const record = (id: number) => ({ id });
/**
 * Both ends are included. The lower bound of 0 gives a page past the end no rows: with 45 records,
 * page 4 would run from 61 to 45, a length of -15.
 */
const numbers = (from: number, to: number) => Array.from({ length: Math.max(to - from + 1, 0) }, (_, i) => from + i);

/** A server of `total` records that answers when it is told to. */
function server(total: number, size = 20) {
  const asked: { page: number; filter?: Filter; answer: () => Promise<void>; refuse: () => Promise<void> }[] = [];
  const ask = (page: number, filter?: Filter) =>
    new Promise<Page>((resolve, reject) => {
      // The last page is cut at the total: page 3 of 45 records holds 41 to 45.
      const rows = numbers((page - 1) * size + 1, Math.min(page * size, total)).map(record);
      // The wait for a timer lets the promise callbacks inside PagedRows run first, so a test that
      // awaits answer() or refuse() sees the state already written.
      const settle = (how: () => void) => {
        how();
        return new Promise<void>((done) => setTimeout(done));
      };
      asked.push({
        page,
        filter,
        answer: () => settle(() => resolve({ rows, total })),
        refuse: () => settle(() => reject(new Error('no network'))),
      });
    });
  return { ask, asked, last: () => asked.at(-1)!, pages: () => asked.map(({ page }) => page) };
}

const ids = (list: PagedRows<{ id?: unknown }>) => (list.read().rows ?? []).map(({ id }) => id);

test('a failed page is asked again, and no row is missing at the end', async () => {
  const { ask, last, pages } = server(45);
  const list = new PagedRows(ask, { size: 20 });
  void list.load();
  expect(list.more()).toBe(false);
  await last().answer();
  expect(list.more()).toBe(true);
  // The first more() has set loading before it returned, so the second one finds a question on its
  // way and asks nothing.
  expect(list.more()).toBe(false);
  await last().refuse();
  expect(list.read()).toMatchObject({ failedMore: true });
  // Two of the four turns ask: page 2 again, then page 3. After that 45 is less than 20 * 3, so
  // more() returns false and the remaining turns do nothing.
  for (let turn = 0; turn < 4; turn += 1) if (list.more()) await last().answer();
  expect(pages()).toEqual([1, 2, 2, 3]);
  expect(ids(list)).toEqual(numbers(1, 45));
});

test('a late answer to an older question changes nothing', async () => {
  const { ask, asked, last } = server(60);
  const list = new PagedRows(ask, { size: 20 });
  void list.load();
  await last().answer();
  list.more();
  void list.load({ params: { status: 'done' } });
  // The newer question, page 1 with the filter, is answered before the older page 2, which must
  // then be dropped.
  await asked[2]!.answer();
  await asked[1]!.answer();
  expect(ids(list)).toEqual(numbers(1, 20));
  list.more();
  expect(last()).toMatchObject({ page: 2, filter: { params: { status: 'done' } } });
});

test('a filter that could not be applied leaves the list as it was, and is tried again on demand', async () => {
  const { ask, last } = server(60);
  const list = new PagedRows(ask, { size: 20 });
  void list.load();
  await last().answer();
  list.more();
  await last().answer();
  void list.load({ url: 'other' });
  await last().refuse();
  expect(list.read().failedFirst).toBe(true);
  expect(ids(list)).toEqual(numbers(1, 40));

  list.more();
  // The refused filter was never put in force: the next page continues the 40 rows held, without
  // it. Only retry() goes back to the filter that was wanted.
  expect(last()).toMatchObject({ page: 3, filter: undefined });
  await last().answer();
  expect(ids(list)).toEqual(numbers(1, 60));
  void list.retry();
  expect(last()).toMatchObject({ page: 1, filter: { url: 'other' } });
});

test('a list that is read again by itself keeps all its pages, also the one that was on its way', async () => {
  const { ask, asked, last, pages } = server(60);
  const list = new PagedRows(ask, { size: 20 });
  void list.load();
  await last().answer();
  list.more();
  await last().answer();
  const { turn } = list.read();
  list.more();
  void list.renew();
  // Two pages are held and a third was on its way, so three are read again. They are asked
  // together, without waiting for one another.
  expect(pages().slice(3)).toEqual([1, 2, 3]);
  for (const question of asked.slice(2)) await question.answer();
  expect(ids(list)).toEqual(numbers(1, 60));
  // The turn is the one from before renew(), since the list has not begun anew. A loading or
  // failure flag left behind would fail this comparison.
  expect(list.read()).toEqual({ turn, rows: expect.anything(), head: undefined, hasMore: false });

  void list.renew();
  await last().refuse();
  expect(list.read().failedFirst).toBe(true);
  expect(ids(list)).toEqual(numbers(1, 60));

  // Somebody waits for a filter: that is what they get.
  void list.load({ url: 'other' });
  void list.renew();
  expect(last()).toMatchObject({ page: 1, filter: { url: 'other' } });
});

test('a record that moved down between two pages is shown once, another one with its id stays', async () => {
  const open = { id: 3, type: 'order', created_at: '2026-03-01', status: 'picked' };
  const pages = [
    [{ id: 1 }, { id: 2 }, open],
    // Meanwhile it has also moved on.
    [{ id: 2 }, { id: 2, kind: 'transfer' }, { ...open, status: 'transferred' }, { ...open, type: 'reserve' }],
  ];
  const list = new PagedRows(async (page) => ({ rows: pages[page - 1] ?? [], total: 7 }), { size: 3 });
  await list.load();
  list.more();
  // more() returns a boolean and no promise, so the test has to wait a timer's turn for page 2 to
  // be added.
  await new Promise((done) => setTimeout(done));
  expect(list.read().rows).toEqual([
    { id: 1 },
    { id: 2 },
    open,
    { id: 2, kind: 'transfer' },
    { ...open, type: 'reserve' },
  ]);
});

test.each([
  ['named rows and a total', { Result: [{ id: 1 }], Count: 45 }, 1, 45],
  ['the first name that holds a list', { results: null, Result: [{ id: 1 }, { id: 2 }], total: 0, count: '7' }, 2, 7],
  ['a bare list', [{ id: 1 }, null, 'x'], 1, 20],
  ['an empty list written as null', { Result: null, Count: 0 }, 0, 20],
])('a page is read from %s', (_case, answer, rows, total) => {
  // The size, 20, comes back as the total where the answer names no count above zero. In the bare
  // list, null and 'x' are no records, which leaves 1 row.
  const page = readPage(answer, 20);
  expect([page.rows.length, page.total]).toEqual([rows, total]);
});

test.each([[null], ['<html>'], [{ message: 'busy' }], [{ results: {} }]])('%j is no page', (answer) => {
  // Throwing matters: PagedRows keeps its rows when a question fails, while an empty page would
  // replace them.
  expect(() => readPage(answer, 20)).toThrow();
});
