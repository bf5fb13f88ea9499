import { useEffect, useEffectEvent, useState } from 'react';
import type { OrderPool } from '../../../api';
import { appState } from '../../../platform/appState';
import { endOf, roundOf, timeLeft } from './rounds';

/** A new round can be late: so long until it is looked for again. */
const patience = 5000;

function useIsActive() {
  const [isActive, setActive] = useState(() => appState.current() !== 'background');
  useEffect(() => {
    const watch = appState.subscribe((state) => setActive(state === 'active'));
    return () => watch.remove();
  }, []);
  return isActive;
}

/**
 * The time that is left of the round. When it is over, `ask` looks for the next one until it is there. Nothing runs while
 * the application is in the background.
 */
export function useRounds(pool: OrderPool | undefined, ask: () => Promise<unknown>): string | undefined {
  const [left, setLeft] = useState<string>();
  const isActive = useIsActive();
  const end = endOf(pool);
  const round = roundOf(pool);
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (end === undefined || !isActive) return;
    let next = end > Date.now() ? end : Date.now() + patience;
    const tick = () => {
      // Browsers slow timers down: only the clock knows.
      if (round) setLeft(timeLeft(end));
      if (Date.now() < next) return;
      next = Date.now() + patience;
      void askAgain();
    };
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [end, round, isActive]);
  return left;
}
