import { use } from 'react';
import type { AnyScreen, BodyTable } from '.';
import type { Transition } from './transitions';

const failures = new Set<() => void>();

/**
 * Something that comes later, for `use`: always the same promise, and none when `load` gives none. What could not be had
 * is not asked for again until somebody wants to try.
 */
export function arrival<Found>(load: () => Promise<Found> | undefined): () => Promise<Found> | undefined {
  let coming: Promise<Found> | undefined;
  const ask = () =>
    load()?.catch((error) => {
      failures.add(() => {
        coming = undefined;
      });
      throw error;
    });
  return () => {
    coming ??= ask();
    return coming;
  };
}

/** What failed to arrive is asked for again when it is next drawn. */
export function tryAgain() {
  for (const forget of failures) forget();
  failures.clear();
}

/** Gives a screen the way in which it comes in, where the platform's own won't do. */
export function comingIn<Screen extends AnyScreen>(Screen: Screen, transition?: Transition): Screen {
  const Drawn: AnyScreen = Screen;
  const Coming: AnyScreen = (props: object) => <Drawn {...props} />;
  return Object.assign(Coming, { transition }) as Screen;
}

/**
 * A screen that is loaded when it is first opened: `late(() => import('./Payees'), 'Payees')`. Its route takes the
 * params that the screen's own props name.
 */
export function late<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
  transition?: Transition,
): Module[Name] {
  const screens = arrival(load);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, while its table loads
  const Late = (props: object) => {
    const coming = screens();
    const Screen = coming && (use(coming)[name] as AnyScreen);
    return Screen && <Screen {...props} />;
  };
  return Object.assign(Late, { transition }) as Module[Name];
}

/** A screen whose tabs are filled by several areas: it is given what they hand out as `bodies`. */
export function withBodies<Screen extends AnyScreen>(Screen: Screen, bodies: BodyTable) {
  const Drawn: AnyScreen = Screen;
  const WithBodies = (props: Omit<Parameters<Screen>[0], 'bodies'>) => <Drawn {...props} bodies={bodies} />;
  return Object.assign(WithBodies, { transition: Screen.transition });
}
