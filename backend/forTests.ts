import { beginningOf } from './areas/achievement/book.ts';
import { interestRhythm } from './areas/history.ts';
import { type Backend, startBackend } from './server.ts';
import { day } from './time.ts';
import type { Customer, World } from './world.ts';

/** Of what it tells, only what nobody can have meant: an address that it doesn't know, and a rule that broke. */
const tellFaults = (line: string) => {
  if (/^unknown: | failed: /.test(line)) console.error(line);
};

/**
 * A backend of its own for a test file, at the address that the application's settings name there. Its prices stand
 * still until the test moves them, and a balance earns nothing before the day is over.
 */
export function backendForTests(): Backend {
  const running = {} as Backend;
  beforeAll(async () => {
    const { port } = new URL(process.env.EXPO_PUBLIC_DOMAIN_URL ?? '');
    Object.assign(running, await startBackend({ port: Number(port) }));
    running.world.log = tellFaults;
    running.world.prices.stop();
    interestRhythm(running.world).every = day;
  });
  afterEach(() => running.world.faults.clear());
  afterAll(() => running.close());
  return running;
}

/** A new backend for each test of the file. */
export function backendForEachTest(): Backend {
  const running = {} as Backend;
  beforeEach(async () => {
    Object.assign(running, await startBackend());
    running.world.log = tellFaults;
  });
  afterEach(() => running.close());
  return running;
}

/** Whoever asks with this key is that customer. */
export const giveKey = (world: World, { ID }: Pick<Customer, 'ID'>, key = 'key') =>
  world.sessions.set(key, { customerID: ID, expires: Number.POSITIVE_INFINITY });

interface Question {
  body?: object;
  /** What has a body is posted. */
  method?: string;
  key?: string;
}

/** What a backend answers. */
export async function askBackend(url: string, { body, method = body ? 'POST' : 'GET', key = 'key' }: Question = {}) {
  const headers = { authorization: `Bearer ${key}`, 'content-type': 'application/json', 'x-recaptcha': 'token' };
  const answer = await fetch(url, { method, headers, body: body && JSON.stringify(body) });
  return { status: answer.status, told: await answer.json() };
}

/** What badges bring comes by itself: it would stand between the figures of a test about something else. */
export const withoutBadges = (world: World) => Object.assign(beginningOf(world), { at: Number.POSITIVE_INFINITY });

/** The backend refuses a captcha's token now and then: not what a test about something else wants. */
export const takeEveryCaptcha = (world: World) =>
  Object.assign(
    world.keep('captcha', () => new Map()),
    { get: () => Number.POSITIVE_INFINITY },
  );
