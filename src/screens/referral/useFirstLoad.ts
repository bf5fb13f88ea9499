import { useState } from 'react';
import type { Loaded } from '../../api';

/** Whether everything has been answered once, or has failed: what is shown then stays while it loads again. */
export function useFirstLoad(loads: Loaded<unknown>[]): boolean {
  const [isDone, setDone] = useState(false);
  // Some answers are empty: there is no data then, and no failure either.
  const isOver = loads.every(({ data, loading }) => data !== undefined || !loading);
  if (isOver && !isDone) setDone(true);
  return isDone || isOver;
}
