import { useEffect, useState } from 'react';
import { TIME_INTERVAL } from '../../../components';

/** The time, every few seconds while somebody looks, and whenever `record` changes. */
export function useNow(isWatched: boolean, record: unknown): number {
  const [now, setNow] = useState(Date.now);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record is read at its own time
  useEffect(() => {
    const look = () => setNow(Date.now());
    look();
    if (!isWatched) return;
    const timer = setInterval(look, TIME_INTERVAL);
    return () => clearInterval(timer);
  }, [isWatched, record]);
  return now;
}
