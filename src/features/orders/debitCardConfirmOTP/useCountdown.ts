import { useEffect, useState } from 'react';

/** Seconds that are left of `length` since the last `start`; 0 when nothing runs. */
export function useCountdown(length: number): { left: number; start: () => void } {
  const [end, setEnd] = useState(0);
  const [left, setLeft] = useState(0);
  useEffect(() => {
    if (!end) return;
    // Counted from the clock: a phone stops timers while its owner reads the message.
    const timer = setInterval(() => {
      const seconds = Math.max(Math.round((end - Date.now()) / 1000), 0);
      setLeft(seconds);
      if (!seconds) setEnd(0);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  const start = () => {
    setLeft(length);
    setEnd(Date.now() + length * 1000);
  };
  return { left, start };
}
