import { interestRhythm } from './areas/history.ts';
import { type Backend, startBackend } from './server.ts';
import { day } from './time.ts';
import type { World } from './world.ts';

/**
 * A backend of its own for a test file, at the address that the application's settings name there. Its prices stand
 * still until the test moves them, and a balance earns nothing before the day is over.
 */
export function backendForTests(): Backend {
  const running = {} as Backend;
  beforeAll(async () => {
    const { port } = new URL(process.env.EXPO_PUBLIC_DOMAIN_URL ?? '');
    Object.assign(running, await startBackend({ port: Number(port) }));
    running.world.log = () => undefined;
    running.world.prices.stop();
    interestRhythm(running.world).every = day;
  });
  afterEach(() => running.world.faults.clear());
  afterAll(() => running.close());
  return running;
}

/** The backend refuses a captcha's token now and then: not what a test about something else wants. */
export const takeEveryCaptcha = (world: World) =>
  Object.assign(
    world.keep('captcha', () => new Map()),
    { get: () => Number.POSITIVE_INFINITY },
  );
