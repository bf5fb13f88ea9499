import { startTransition, useEffect, useState } from 'react';

/**
 * False in the first drawing of a long page: what lies below the edge of the screen comes right after it, a little at a
 * time, so that nobody waits for what they can't see yet.
 */
export function useRest(): boolean {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => startTransition(() => setDue(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue;
}
