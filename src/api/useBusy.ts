import { useRef, useState } from 'react';

/** One errand at a time: a second press, or what the keyboard still sends, does nothing meanwhile. */
export function useBusy() {
  const [busy, show] = useState(false);
  const running = useRef(false);
  const setBusy = (now: boolean) => {
    running.current = now;
    show(now);
  };
  /** Whether the errand may begin; it has to end with `setBusy(false)`. */
  const begin = (): boolean => {
    if (running.current) return false;
    setBusy(true);
    return true;
  };
  return { busy, begin, setBusy };
}
