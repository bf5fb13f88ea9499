import { useSyncExternalStore } from 'react';

interface Standing<Found> {
  found?: Found;
  failure?: { error: unknown };
}

/** Something that comes later, such as a screen's script. It is asked for once; whoever draws it waits by `useArrival`. */
export interface Arrival<Found> {
  ask(): void;
  read(): Standing<Found>;
  subscribe(changed: () => void): () => void;
}

const failures = new Set<() => void>();

export function arrival<Found>(load: () => Promise<Found>): Arrival<Found> {
  let standing: Standing<Found> = {};
  let isComing = false;
  const listeners = new Set<() => void>();
  const settle = (next: Standing<Found>) => {
    standing = next;
    for (const changed of [...listeners]) changed();
  };
  const forget = () => {
    isComing = false;
    settle({});
  };
  return {
    ask() {
      if (isComing) return;
      isComing = true;
      load().then(
        (found) => settle({ found }),
        (error) => {
          // What was asked for ahead of time has failed nobody.
          if (!listeners.size) return forget();
          failures.add(forget);
          settle({ failure: { error } });
        },
      );
    },
    read: () => standing,
    subscribe(changed) {
      listeners.add(changed);
      return () => listeners.delete(changed);
    },
  };
}

/** What failed to arrive is asked for again when it is next drawn. */
export function tryAgain() {
  for (const forget of failures) forget();
  failures.clear();
}

/**
 * What has arrived, and nothing until then; throws when it could not be had. React's own way of waiting would hold a
 * screen back for a third of a second after it is there.
 */
export function useArrival<Found>({ ask, read, subscribe }: Arrival<Found>): Found | undefined {
  const { found, failure } = useSyncExternalStore(subscribe, read);
  if (failure) throw failure.error;
  if (found === undefined) ask();
  return found;
}
