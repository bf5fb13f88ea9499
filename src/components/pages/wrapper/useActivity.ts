import { useEffect, useEffectEvent, useRef } from 'react';
import { useTimer } from '../hooks/useTimer';

interface Activity {
  /** Counts the user as active from the start. */
  startsActive: boolean;
  /** Milliseconds without a touch after which the user counts as idle. */
  wait: number;
  onAction: (isActive: boolean) => void;
}

/** Notices when nobody has touched the screen for a while, and when somebody does again. Gives what a touch calls. */
export function useActivity({ startsActive, wait, onAction }: Activity) {
  const isActive = useRef(startsActive);
  const timer = useTimer();
  const tell = useEffectEvent(onAction);
  const rest = useEffectEvent(() => {
    isActive.current = false;
    tell(false);
  });
  const begin = useRef(() => {});

  useEffect(() => {
    begin.current = () => timer.start(() => rest(), wait);
    if (startsActive) isActive.current = true;
    begin.current();
    return timer.stop;
  }, [startsActive, wait, timer]);

  return () => {
    begin.current();
    if (isActive.current) return;
    isActive.current = true;
    onAction(true);
  };
}
