import { useEffect, useEffectEvent, useRef } from 'react';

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
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tell = useEffectEvent(onAction);
  const rest = useEffectEvent(() => {
    isActive.current = false;
    tell(false);
  });
  const begin = useRef(() => {});

  useEffect(() => {
    begin.current = () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => rest(), wait);
    };
    if (startsActive) isActive.current = true;
    begin.current();
    return () => clearTimeout(timer.current);
  }, [startsActive, wait]);

  return () => {
    begin.current();
    if (isActive.current) return;
    isActive.current = true;
    onAction(true);
  };
}
