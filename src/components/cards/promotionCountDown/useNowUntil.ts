import { useEffect, useEffectEvent, useState } from 'react';

/**
 * The time, each second until a moment: a count of its own would be late after the phone has slept. `onEnd` runs once,
 * when the moment has come.
 */
export function useNowUntil(end: number, onEnd?: () => void): number {
  const [now, setNow] = useState(() => Date.now());
  const ended = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() < end) return;
      clearInterval(timer);
      ended();
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  return now;
}
