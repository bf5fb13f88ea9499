import { type RefObject, useRef } from 'react';

/** What is chosen in a sheet or a drawer runs once that has gone: whatever it opens would else lie beneath. */
export function useSheetChoice(layer: RefObject<{ close(): void } | null>) {
  const chosen = useRef<() => void>(undefined);
  return {
    /** Closes it; without anything to run, no more than that. */
    choose(run?: () => void) {
      chosen.current = run;
      layer.current?.close();
    },
    onHidden() {
      const run = chosen.current;
      chosen.current = undefined;
      run?.();
    },
  };
}
