import { useEffect, useEffectEvent } from 'react';
import { useTimer } from '../../../components/pages/hooks/useTimer';
import { type AppStateName, appState } from '../../../platform/appState';

/** After the last letter, in milliseconds. */
const pause = 500;

/**
 * Has a text kept while it is written: nobody asks before a page is loaded anew, and a phone may close the application
 * while its owner looks something up.
 */
export function useKeeping(text: unknown, keep: () => void) {
  const timer = useTimer();
  const keepNow = useEffectEvent(() => keep());
  const onAway = useEffectEvent((state: AppStateName) => {
    if (state !== 'active') keep();
  });
  useEffect(() => {
    const hearing = appState.subscribe(onAway);
    return () => hearing.remove();
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change has its own time
  useEffect(() => timer.start(() => keepNow(), pause), [text, timer]);
}
