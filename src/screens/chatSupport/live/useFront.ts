import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { appState } from '../../../platform/appState';

/**
 * Tells when somebody begins to look at a screen, and when they don't any more: another screen, the lock or another
 * application lies over it.
 */
export function useFront(begin: () => void, end: () => void) {
  const navigation = use(NavigationContext);
  const arrive = useEffectEvent(begin);
  const leave = useEffectEvent(end);
  useEffect(() => {
    let isThere = false;
    const look = () => {
      const isAway = ['background', 'inactive'].includes(appState.current());
      const now = !isAway && navigation?.isFocused() !== false;
      if (now === isThere) return;
      isThere = now;
      if (now) arrive();
      else leave();
    };
    look();
    const forget = [navigation?.addListener('focus', look), navigation?.addListener('blur', look)];
    const app = appState.subscribe(look);
    return () => {
      for (const stop of forget) stop?.();
      app.remove();
      if (isThere) leave();
    };
  }, [navigation]);
}
