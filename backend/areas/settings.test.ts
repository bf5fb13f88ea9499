/*
 * Checks the account settings through real requests to a running backend: a password change, and a
 * balance moving out of and back into earning interest. Before each test the clock is stopped and
 * a session opened for one customer, whose token ask sends along with every request. The tests
 * move that clock and compare answers with the world's own state.
 */
import { askBackend, backendForEachTest } from '../forTests';
import { hour } from '../time.ts';
import type { Customer } from '../world';
import { openSession } from './sessions';

const backend = backendForEachTest();
let customer: Customer;
let token: string;

beforeEach(() => {
  const { world } = backend;
  // Stops at 01:00 UTC after the coming midnight, so the steps below cross the same day boundaries
  // whatever the time of the run.
  world.clock.stop(Math.ceil(Date.now() / (24 * hour)) * 24 * hour + hour);
  customer = world.customerByEmail('new@example.com')!;
  token = openSession(world, customer).token;
});

async function ask(path: string, method = 'GET', body?: object) {
  const { status, told } = await askBackend(backend.url + path, { key: token, method, body });
  return { status, ...told };
}

test('a new password ends every session but the one in which it was changed', async () => {
  const { world } = backend;
  const elsewhere = openSession(world, customer);
  const change = (OldPassword: string, NewPassword: string, ConfirmNewPassword = NewPassword) =>
    ask('api/auth/change-password', 'POST', { OldPassword, NewPassword, ConfirmNewPassword });
  expect((await change('wrong', 'Lantern-Quay-9')).Error.Code).toBe(-1001);
  expect((await change('Savings2027!', 'Lantern-Quay-9', 'Lantern-Quay-8')).status).toBe(400);
  expect(customer.password).toBe('Savings2027!');

  expect((await change('Savings2027!', 'Lantern-Quay-9')).Result).toBe(true);
  expect(customer.password).toBe('Lantern-Quay-9');
  expect([world.signedIn(token), world.signedIn(elsewhere.token)]).toEqual([customer, undefined]);
});

test('a balance earns until it goes to the custodian, and from when it comes back', async () => {
  const { world } = backend;
  world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', amount: 100_000, kind: 'gift' });
  const choose = (FlexOrPrimetrust: boolean) => ask('api/auth/flex-or-primetrust', 'PUT', { FlexOrPrimetrust });
  const profile = async () => (await ask('api/auth/profile')).Result;
  const balance = async () => (await ask('api/auth/profile-interest')).Result.BrenmoorBalance;
  await profile();
  // Half a day at 4% a year of 360 days.
  world.clock.move(12 * hour);
  // This request still pays the half day before it, 100,000 × 4% / 720 = 5.55; the 36 hours after
  // it add nothing.
  await choose(false);
  world.clock.move(36 * hour);
  expect(await balance()).toBe(100_005_55);
  expect(await profile()).toMatchObject({ FlexOrPrimetrust: false, BankAccountBalance: 100_005.55 });
  await choose(true);
  world.clock.move(12 * hour);
  // The fractions of a cent count on: 5.5555 and 5.5558 make 11.11, where two cut amounts of 5.55
  // would make 11.10.
  expect(await balance()).toBe(100_011_11);
  expect(await profile()).toMatchObject({ FlexOrPrimetrust: true, BankAccountBalance: 0 });
});
