import { type ComponentType, lazy } from 'react';
import { updates } from '../updates';

/** Until the next try, in milliseconds. */
const shortest = 1000;
const longest = 15_000;

/**
 * The script of what nobody can do without. Where a release has taken it away, it would be asked for in vain for ever:
 * the page begins anew.
 */
export async function orRenew<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load();
  } catch (failure) {
    await updates.renew();
    throw failure;
  }
}

/** The script of what is drawn above all screens, or decorates them: it is asked for until it is there. */
export async function untilThere<Module>(load: () => Promise<Module>): Promise<Module> {
  for (let pause = shortest; ; pause = Math.min(2 * pause, longest)) {
    try {
      return await load();
    } catch {
      await new Promise((go) => setTimeout(go, pause));
    }
  }
}

/**
 * A piece that is loaded when it is first drawn, inside a Suspense. React's own `lazy` remembers for ever that the line
 * was down, and takes the whole screen along.
 */
export const lateView = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(() => untilThere(async () => ({ default: await load() })));
