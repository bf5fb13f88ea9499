import { use } from 'react';
import type { AnyScreen, BodyTable } from '.';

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

/** A screen that is loaded when it is first opened: `late(() => import('./Payees'), 'Payees')`. */
export function late<Name extends string>(load: () => Promise<Record<Name, AnyScreen>>, name: Name): AnyScreen {
  const screens = arrival(load);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, while its table loads
  return function Late(props) {
    const coming = screens();
    const Screen = coming && use(coming)[name];
    return Screen && <Screen {...props} />;
  };
}

/** A screen whose tabs are filled by several areas: it is given what they hand out as `bodies`. */
export function withBodies(Screen: AnyScreen, bodies: BodyTable): AnyScreen {
  return function WithBodies(props) {
    return <Screen {...props} bodies={bodies} />;
  };
}
