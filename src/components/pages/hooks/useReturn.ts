import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { appState } from '../../../platform/appState';

/**
 * Runs whenever somebody comes back to what they left open: from another screen, or from another application, such as
 * their bank's.
 */
export function useReturn(run: () => void) {
  const navigation = use(NavigationContext);
  const again = useEffectEvent(run);
  useEffect(() => {
    let isAway = false;
    const leave = () => {
      isAway = true;
    };
    const comeBack = () => {
      if (isAway) again();
      isAway = false;
    };
    const app = appState.subscribe((state) => {
      if (state !== 'active') leave();
      else if (navigation?.isFocused() !== false) comeBack();
    });
    const forget = [navigation?.addListener('blur', leave), navigation?.addListener('focus', comeBack)];
    return () => {
      app.remove();
      for (const stop of forget) stop?.();
    };
  }, [navigation]);
}
