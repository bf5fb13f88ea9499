import { refresh, refreshMoney } from '../api';
import { getCurrentRoute, isOpen, navigationRef, untilOpen } from '../navigation/navigationRef';
import { appState } from '../platform/appState';

/**
 * Money arrives and offers end while nobody looks: who comes back to the application, or to a screen that they left
 * open, finds what holds now. Gives the way to stop.
 */
export function watchReturns(): () => void {
  let isAway = false;
  const app = appState.subscribe((state) => {
    if (state !== 'active') isAway = true;
    else if (isAway) {
      isAway = false;
      void untilOpen().then(() => refresh());
    }
  });

  const seen = new Set<string>();
  let last = '';
  const forget = navigationRef.addListener('state', () => {
    const { key = '' } = getCurrentRoute() ?? {};
    if (key === last) return;
    last = key;
    if (seen.has(key) && isOpen()) void refreshMoney();
    seen.add(key);
  });
  return () => {
    app.remove();
    forget();
  };
}
