/*
 * Sends requests to a running backend and looks into its `world` for what came of them: how bodies
 * are read, how unknown paths are answered and logged, and how far one second-factor code goes.
 * `enter` puts a session in place directly, so that no test has to sign in first.
 */
import { codeAt } from './areas/authenticator.ts';
import { authenticatorsOf, needSecondFactor } from './areas/secondFactor.ts';
import { backendForTests } from './forTests.ts';
import { minute } from './time.ts';

const backend = backendForTests();

async function ask(method: string, path: string, body?: string, headers: Record<string, string> = {}) {
  const answer = await fetch(backend.url + path, {
    method,
    body,
    headers: { 'content-type': 'application/json;charset=UTF-8', ...headers },
  });
  return { status: answer.status, body: await answer.json() };
}

/** As somebody who is signed in. */
function enter(ID: number) {
  // The token follows from the ID, so entering again replaces the session with one that has a full
  // minute left.
  backend.world.sessions.set(`token of ${ID}`, { customerID: ID, expires: Date.now() + minute });
  return { authorization: `Bearer token of ${ID}` };
}

test('bodies of every kind arrive whole', async () => {
  const reports = backend.world.keep<unknown[]>('errorReports', () => []);
  // Three million letters are more than the one megabyte Fastify takes by default, and `false`
  // shows that a falsy body isn't mistaken for a missing one.
  const long = { Note: 'a'.repeat(3_000_000) };
  for (const body of [long, false]) {
    await expect(ask('POST', 'api/auth/report/error', JSON.stringify(body))).resolves.toMatchObject({ status: 200 });
    expect(reports.at(-1)).toEqual(body);
  }
  // Its rule is reached without a body, and misses the bank.
  await expect(ask('PUT', 'api/plaid', undefined, enter(1001))).resolves.toMatchObject({
    body: { Error: { Code: -9000 } },
  });
  // `{half` isn't JSON, so the request fails, and the line logged about it is kept out of the
  // test's output.
  jest.spyOn(backend.world, 'log').mockReturnValueOnce();
  await expect(ask('POST', 'api/plaid', '{half', enter(1001))).resolves.toMatchObject({ status: 400 });
});

test('an unknown path is answered as such, and told to the developer', async () => {
  const log = jest.spyOn(backend.world, 'log').mockReturnValue();
  await expect(ask('GET', 'lo-api/nothing')).resolves.toMatchObject({ status: 404 });
  expect(log).toHaveBeenCalledWith('unknown: GET /lo-api/nothing');
});

test('one code of the authenticator counts for one message and the one action after it', async () => {
  const { world } = backend;
  const customer = world.customer(1005)!;
  customer.profile.AuthPhoneNumber = '+12025550123';
  const messages = jest.spyOn(world, 'log');
  const otp = codeAt(authenticatorsOf(world).get(customer.ID)!, world.clock.now());
  const act = (otptoken: string) => {
    // The code sent to the phone is read from the end of the last logged message, so nothing else
    // may be logged between the request and this.
    const otpphone = String(messages.mock.lastCall).slice(-6);
    needSecondFactor(world, customer, { otp, otptoken, otpphone });
  };
  const request = () => ask('POST', 'api/auth/request-otp-token', undefined, { ...enter(customer.ID), otp });

  expect(() => act('')).toThrow();
  // The token from this answer and the code from the message pass once. The same three values are
  // refused the second time, and the authenticator's code doesn't bring another message either.
  const { body } = await request();
  act(body.Result);
  expect(() => act(body.Result)).toThrow();
  await expect(request()).resolves.toMatchObject({ body: { Error: { Code: -1045 } } });
});
