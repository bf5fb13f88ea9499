/*
 * Tests plans of automatic lending through real requests to a test backend, looking into its
 * ledger and book where the answers don't tell enough. All tests share one world, so each gets a
 * fresh customer, and the clock stands still unless a test moves it. The helpers work on the
 * current customer and token, which beforeEach replaces before every test.
 */
import { backendForTests, withoutBadges } from '../../forTests';
import { day } from '../../time.ts';
import type { Customer } from '../../world';
import { investmentsOf } from './book';
import { plansOf } from './plans';

const backend = backendForTests();
const settings = 'lo-api/lo-investment/investment-settings/';

/** Each test has an investor of its own, with 1,000 dollars. */
let people = 0;
let customer: Customer;
/**
 * Read by ask at the moment of each request, so signing in as somebody else changes who all later
 * requests come from.
 */
let token: string;
async function signIn(email: string) {
  const answer = await fetch(`${backend.url}sdk-api/account/app-authenticate`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email, password: 'Savings2027!' }),
  });
  ({ token } = await answer.json());
}
// The order matters: pay books to the current customer, and signing in needs that customer to be
// in the world already. The rising number gives every test its own id and address, so no money or
// plans carry over.
beforeEach(async () => {
  const { world } = backend;
  withoutBadges(world);
  world.clock.stop();
  people += 1;
  const email = `planner${people}@example.com`;
  const profile = { VerifiedLevel: 7, ProSavingUser: true, FullName: `Planner ${people}` };
  customer = { ID: 5100 + people, Email: email, password: 'Savings2027!', profile };
  world.customers.push(customer);
  pay(1000);
  await signIn(email);
});
const pay = (amount: number) =>
  backend.world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', amount, kind: 'deposit' });

const ask = (method: string, path: string, body?: object) =>
  fetch(`${backend.url}${path}`, {
    method,
    headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
/**
 * A refused request has no Result, so id and invest_amount are then undefined instead of the
 * helper failing.
 */
const start = async (amount: string, package_id = 2) => {
  const answer = await ask('POST', `${settings}create-package/`, { amount, reinvest: false, package_id });
  const { id, invest_amount } = (await answer.json()).Result ?? {};
  return { status: answer.status, id, invest_amount };
};
/** Longer than a session lasts. */
const later = (days: number) => {
  backend.world.clock.move(days * day);
  return signIn(customer.Email);
};
/**
 * The customer's first plan, or undefined without one. The tests also call it after a change and
 * before they look at the ledger or the book, so that a request has gone by in between.
 */
const plan = async () => (await (await ask('GET', settings)).json()).results[0];
/**
 * What is free and what is lent, in this order.
 */
const money = () =>
  ['available', 'originator'].map((account) => backend.world.ledger.balance(customer.ID, account).toNumber());

test('a plan lends up to its maximum, what comes later too, and nothing once it is stopped', async () => {
  const { id, invest_amount } = await start('1200');
  expect(invest_amount).toBe('1000.00');
  expect(await plan()).toMatchObject({ amount: '1200.00', invest_amount: '1000.00', status: 'active' });
  expect(money()).toEqual([0, 1000]);
  // Of these 500 the plan takes the 200 that it lacks to its maximum of 1200, and 300 stay free.
  pay(500);
  expect(await plan()).toMatchObject({ invest_amount: '1200.00' });
  expect(money()).toEqual([300, 1200]);

  // Stopped first and raised afterwards: the new maximum of 1400 is stored, but nothing more is
  // lent until the plan is activated again. Then 200 of the 300 go out and 100 remain.
  await ask('POST', `${settings}${id}/stop/`);
  await ask('PUT', `${settings}${id}/update-package/`, { amount: '1400', reinvest: true });
  expect(await plan()).toMatchObject({
    status: 'stopped',
    amount: '1400.00',
    invest_amount: '1200.00',
    reinvest: true,
  });
  await ask('POST', `${settings}${id}/activate/`);
  expect(await plan()).toMatchObject({ status: 'active', invest_amount: '1400.00' });
  expect(money()).toEqual([100, 1400]);
});

test('principal that comes back is lent again only where the customer wants it', async () => {
  const { id } = await start('1000');
  await plan();
  // Long enough for some principal to come back. With reinvest off it is counted as returned, and
  // the amount invested stays at 1000.
  await later(45);
  expect(await plan()).toMatchObject({ invest_amount: '1000.00' });
  const returned = plansOf(backend.world, customer)[0]!.returned.toNumber();
  expect(returned).toBeGreaterThan(0);

  await ask('PUT', `${settings}${id}/update-package/`, { amount: '1000', reinvest: true });
  // Counted after reinvesting is switched on, so that growth in the next 35 days can be told from
  // the loans of the start, while the maximum still holds.
  const before = investmentsOf(backend.world, customer).length;
  await later(35);
  const { invest_amount } = await plan();
  expect(Number(invest_amount)).toBeLessThanOrEqual(1000);
  expect(investmentsOf(backend.world, customer).length).toBeGreaterThan(before);
});

test.each(['49.99', '1000000', 'much', ''])('no plan starts with a maximum of "%s"', async (amount) => {
  // toEqual treats an undefined field like a missing one, so invest_amount needs no mention.
  expect(await start(amount)).toEqual({ status: 400, id: undefined });
  expect(await plan()).toBeUndefined();
});

test('an agreement, a plan and its loans are their owner’s alone', async () => {
  const { id } = await start('1000');
  await plan();
  const investment = investmentsOf(backend.world, customer)[0]!.id;
  const paths = [
    `lo-api/lo-investment/assignment-agreement/${investment}/`,
    `lo-api/lo-loan/auto-invested-loans/?package_investment_id=${id}`,
  ];
  // Takes the token of the moment, so the same two paths can be asked first as the owner and then
  // as another customer.
  const asked = () => Promise.all(paths.map(async (path) => (await ask('GET', path)).status));
  expect(await asked()).toEqual([200, 200]);
  const document = await (await ask('GET', paths[0]!)).text();
  expect(document).toMatch(/^%PDF/);
  // The name is searched for in the raw file, so this also needs the document to hold its text
  // uncompressed.
  expect(document).toContain(`Planner ${people}`);
  await signIn('ada@example.com');
  expect(await asked()).toEqual([404, 404]);
  // Changing the plan is refused like reading it, with the answer for something that does not
  // exist.
  expect((await ask('POST', `${settings}${id}/stop/`)).status).toBe(404);
});
