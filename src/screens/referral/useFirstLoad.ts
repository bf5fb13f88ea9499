import { useState } from 'react';
import type { Loaded } from '../../api';

/** Whether everything has been answered once, or has failed: what is shown then stays while it loads again. */
export function useFirstLoad(loads: Loaded<unknown>[]): boolean {
  const [isDone, setDone] = useState(false);
  const isSettled = loads.every(({ data, loading }) => data !== undefined || !loading);
  if (isSettled && !isDone) setDone(true);
  return isDone || isSettled;
}
