/*
 * Drives the budget endpoints through a running backend and checks that their answers agree with
 * each other and stay right as time passes. Each test takes on a customer with `be`, sends
 * requests with `ask`, and moves the world's clock instead of waiting. The customers' ready-made
 * histories are the test data, so changing those can break expectations here. Amounts are compared
 * as text with two decimals, which keeps floating point out of it.
 */
import BigNumber from 'bignumber.js';
import { askBackend, backendForEachTest, giveKey } from '../../forTests';
import { day, hour } from '../../time';
import { banksOf } from '../bank';
import { placeOf } from '../outside';
import { today } from './book';
import { categoryByCode } from './categories';
import { addDays, addMonths, monthEnd, monthStart } from './days';

const backend = backendForEachTest();
/**
 * A function and not a constant, because tests move the clock and one changes the time zone.
 */
const now = () => today(backend.world);

const be = (email: string) => void giveKey(backend.world, backend.world.customerByEmail(email)!);

// biome-ignore lint/suspicious/noExplicitAny: what is told is what is looked at
async function ask(path: string, method = 'GET', body?: object): Promise<any> {
  const { status, told } = await askBackend(`${backend.url}budgeting-api/budget/${path}`, { method, body });
  // A refusal is returned as text and not thrown, so a test can match its message like any other
  // answer.
  return status < 400 ? told.Result : `refused: ${told.message}`;
}
/**
 * The zero in front lets an empty list add up to '0.00'.
 */
const sum = (rows: { amount: string }[]) => BigNumber.sum(0, ...rows.map(({ amount }) => amount)).toFixed(2);
const less = (one: string, other: string) => new BigNumber(one).minus(other).toFixed(2);

test('every answer tells the same story, to the cent', async () => {
  be('planner@example.com');
  const wallets = await ask('wallets/balance/');
  // The first row is the total over all wallets; the others have to add up to it.
  const [total, ...own] = wallets;
  expect(total.balance).toBe(sum(own.map(({ balance }: { balance: string }) => ({ amount: balance }))));
  const month = now().slice(0, 7);
  const last = addMonths(monthStart(now()), -1).slice(0, 7);
  // The empty entry stands for all wallets together: the `wallet` parameter is then left out of
  // the request.
  for (const wallet of ['', ...own.map(({ wallet_id }: { wallet_id: string }) => wallet_id)]) {
    for (const range of [month, last]) {
      const asked = `type=month&range=${range}${wallet && `&wallet=${wallet}`}`;
      const told = await ask(`transactions/summary/?${asked}`);
      const [spent, earned] = [
        await ask(`transactions/summary-by-category/?${asked}&direction=expense`),
        await ask(`transactions/summary-by-category/?${asked}&direction=income`),
      ];
      const days = `from_date=${range}-01&to_date=${monthEnd(`${range}-01`)}`;
      const { results } = await ask(`transactions/?${days}${wallet && `&wallet_id=${wallet}`}`);
      // What the balance gained over the month has to equal the balance of that month alone.
      expect(less(told.balance, told.previous_balance)).toBe(told.current_balance);
      expect([sum(spent), sum(earned)]).toEqual([told.expense_amount, told.income_amount]);
      // Transaction amounts carry no sign, so the whole list adds up to expenses plus income, not
      // to their difference.
      expect(sum(results)).toBe(new BigNumber(told.expense_amount).plus(told.income_amount).toFixed(2));
    }
  }
  const budgets = await ask('budgets/');
  // Makes sure that the loop below has something to check.
  expect(budgets.length).toBeGreaterThan(2);
  for (const { category_id, wallet_id, from_date, to_date, current_amount } of budgets) {
    // Passing `from_date` matters: with it the list includes a whole group where the budget's
    // category stands for one, just as the budget's own amount does.
    const asked = new URLSearchParams({ category_id, wallet_id, from_date, to_date });
    expect(sum(await ask(`all-transactions/?${asked}`))).toBe(current_amount);
  }
});

test('a bank’s transactions come after a while, older ones when Gold asks for them, and the balance stays', async () => {
  be('starter@example.com');
  // 11_700 is the id of the bank linked for customer 1170: ten times the customer id plus zero
  // earlier banks.
  const { wallet_id } = await ask('wallets/', 'POST', { plaid_id: 11_700 });
  const count = async () => (await ask(`transactions/?wallet_id=${wallet_id}`)).results.length;
  const status = async () => (await ask('wallets/import-transaction-status-all/')).status;
  expect([await status(), await count()]).toEqual(['processing', 0]);
  // Thirty-one seconds, in milliseconds: enough for the import to be done.
  backend.world.clock.move(31_000);
  expect([await status(), (await count()) > 0]).toEqual(['done', true]);
  expect((await ask(`wallets/${wallet_id}/check-extend-import/`)).status).toBe('need_membership');
  const rent = (await ask('transactions/')).results.find(
    ({ direction }: { direction: string }) => direction === 'expense',
  );
  // Sends a bank's expense back unchanged but for an income category, which has to be refused.
  const asIncome = { ...rent, wallet: wallet_id, category: categoryByCode('bonus', 'income').id };
  expect(await ask(`transactions/${rent.id}/`, 'PUT', asIncome)).toMatch(/refused: Money that was spent/);

  be('planner@example.com');
  const [, , bank] = await ask('wallets/balance/');
  const planned = async () => (await ask('budgets/')).length;
  const budgets = await planned();
  // Removing a wallet hides its budgets without deleting them: they leave the list here and are
  // back once the same bank is added again.
  await ask(`wallets/${bank.wallet_id}/`, 'DELETE');
  expect(await planned()).toBeLessThan(budgets);
  const again = (await ask('wallets/', 'POST', { plaid_id: bank.plaid_id })).wallet_id;
  expect(await planned()).toBe(budgets);
  backend.world.clock.move(31_000);
  const balance = async () => (await ask('wallets/balance/')).at(-1).balance;
  const before = await balance();
  expect(await ask(`wallets/${again}/extend-import/`, 'POST')).toBe(true);
  const { results } = await ask(`transactions/?wallet_id=${again}`);
  // The list is newest first, so its last row shows how far back the longer import reached: into
  // the third month before this one.
  expect(results.at(-1).transaction_at.slice(0, 7)).toBe(addMonths(monthStart(now()), -3).slice(0, 7));
  expect(await balance()).toBe(before);
  expect((await ask(`wallets/${again}/check-extend-import/`)).status).toBe('already_extended');

  // Somebody takes the bank away in their profile.
  const planner = backend.world.customerByEmail('planner@example.com')!;
  // Empties the list in place, which works because `banksOf` hands out the world's own array.
  banksOf(backend.world, planner).splice(0);
  expect((await ask('wallets/balance/')).at(-1).error_code).toBe('invalid_credential');
});

test('a recurring payment is written down on its day, and stays one when it is changed', async () => {
  be('cash@example.com');
  const payment = {
    wallet: 'cash-1171',
    category: categoryByCode('education').id,
    amount: '60',
    note: 'Guitar lesson',
    from_date: addDays(now(), 1),
    frequency: 'weekly',
    frequency_every: '1',
    frequency_end_option: 'for',
    frequency_for: '2',
  };
  const { id } = await ask('recurring-payments/', 'POST', payment);
  const coming = async () => (await ask(`recurring-payments/upcoming/?to_date=${addDays(now(), 60)}`)).length;
  const written = async () => {
    const { results } = await ask(`transactions/?from_date=${addDays(now(), -20)}`);
    // The comma tells these apart from the plain 'Guitar lesson' in the customer's ready-made
    // history.
    return results.filter(({ note }: { note: string }) => note.startsWith('Guitar lesson,')).length;
  };
  // Weekly and two times from tomorrow: tomorrow and a week later, both within sixty days.
  expect(await coming()).toBe(2);
  await ask(`recurring-payments/${id}/`, 'PUT', { ...payment, note: 'Guitar lesson, at home' });
  // Without `to_date` the endpoint lists payments and not days, hence one. Nothing is written yet,
  // as the first day is tomorrow.
  expect([(await ask('recurring-payments/upcoming')).results.length, await written()]).toEqual([1, 0]);
  backend.world.clock.move(day);
  // A day later the first has moved from coming to written. That it is written once shows that the
  // change above kept the payment's place.
  expect([await coming(), await written()]).toEqual([1, 1]);
  backend.world.clock.move(30 * day);
  expect(await coming()).toBe(0);
  expect(
    (await ask('transactions/')).results.filter(({ note }: { note: string }) => note.includes('at home')),
  ).toHaveLength(2);

  // Counts have to be whole numbers from 1 up; the last case is refused because the payment ends
  // after a number of times and names none.
  for (const wrong of [{ frequency_every: '0' }, { frequency_every: '1.5' }, { frequency_for: '' }]) {
    expect(await ask('recurring-payments/', 'POST', { ...payment, ...wrong })).toMatch(/refused: .*whole number/);
  }
});

test('in the east a month begins with what was spent in it, and not with what is planned', async () => {
  be('cash@example.com');
  const { clock } = backend.world;
  const next = addMonths(monthStart(now()), 1);
  const asked = `type=month&range=${next.slice(0, 7)}`;
  const [education, wallet] = [categoryByCode('education').id, 'cash-1171'];
  const yearly = { frequency: 'yearly', frequency_every: '1', frequency_end_option: 'forever' };
  const insurance = { wallet, category: education, amount: '60', from_date: addDays(next, 1), ...yearly };
  await ask('recurring-payments/', 'POST', insurance);
  const spent = async () => (await ask(`transactions/summary/?${asked}`)).expense_amount;
  // The month hasn't begun, so the summary counts the insurance planned for its second day.
  expect(await spent()).toBe('60.00');

  placeOf(backend.world).timezone = 'Pacific/Auckland';
  // Sets the clock to 21:00 UTC on the last day of the month. In Auckland it is already the first,
  // so the new month runs and the plan for its second day no longer counts.
  clock.move(Date.parse(next) - 3 * hour - clock.now());
  expect([now(), await spent()]).toEqual([next, '0.00']);
  await ask('transactions/', 'POST', { amount: '12.34', category: education, wallet, transaction_at: next });
  expect(await spent()).toBe('12.34');
  expect(sum(await ask(`transactions/summary-by-category/?${asked}&direction=expense`))).toBe('12.34');

  // Of months to come nothing is known: they are no months without expenses.
  const year = `from_dt=${next.slice(0, 7)}&to_dt=${addMonths(next, 3).slice(0, 7)}`;
  // Four months are asked for and one has begun. `toMatchObject` also compares the array's length,
  // so an extra empty month would fail.
  expect(await ask(`transactions/group-by/?${year}&type=month`)).toMatchObject([{ expense_amount: '12.34' }]);
});

test('a rule files what is like it, now and later, and never money of the other direction', async () => {
  be('cash@example.com');
  const others = categoryByCode('others').id;
  const spend = (note: string) =>
    ask('transactions/', 'POST', { amount: '5', category: others, wallet: 'cash-1171', note, transaction_at: now() });
  // Both are filed before any rule exists; the first is there to show that a rule also reaches
  // back.
  const [first, other] = [await spend('STALL 12 north'), await spend('Kiosk')];
  const rule = { name: 'stall 12', lookup_option: 'startswith' };
  expect(await ask('category-mappings/', 'POST', { ...rule, name: ' ', category: others })).toMatch(/refused/);
  expect(await ask('category-mappings/', 'POST', { ...rule, category: categoryByCode('salary', 'income').id })).toMatch(
    /refused/,
  );
  // The rule is in small letters and the first note in capitals, so the match has to ignore case.
  await ask('category-mappings/', 'POST', { ...rule, category: categoryByCode('recreation').id });
  const later = await spend('Stall 12 south');
  const names = await Promise.all(
    [first, other, later].map(async ({ id }) => (await ask(`transactions/${id}/`)).category_name),
  );
  expect(names).toEqual(['Recreation', 'Uncategorized', 'Recreation']);
});

// A day the target month lacks becomes its last day, counted from the original date: two months
// from 31 January is 31 March, not 28. The last case goes back across a new year.
test.each([
  ['2027-01-31', 1, '2027-02-28'],
  ['2028-01-31', 1, '2028-02-29'],
  ['2027-01-31', 2, '2027-03-31'],
  ['2027-03-31', -4, '2026-11-30'],
])('%s and %i months is %s', (from, months, expected) => {
  expect(addMonths(from, months)).toBe(expected);
});
