import { isLocked, navigate } from '../navigation/navigationRef';
import type { AppStateName } from '../platform/appState';
import { store } from '../store';
import { NavigationEnumTypes as Route } from '../tables';
import { isLongAgo, type Moment, thisMoment } from '../utils/absence';

/** Locks an application that comes back after a while, for those who unlock with their face or finger. */
export function watchAbsence(initial: AppStateName, now = thisMoment) {
  let last = initial;
  let leftAt: Moment | undefined;

  return function handleAppStateChange(next: AppStateName) {
    if (store.getState().account.enabledBiometry) {
      if (next === 'inactive' || next === 'background') {
        leftAt = now();
      } else if (next === 'active' && last !== 'active') {
        const isLong = leftAt !== undefined && isLongAgo(leftAt, now());
        leftAt = undefined;
        if (isLong && !isLocked()) navigate(Route.LOCK_SCREEN);
      }
    }
    last = next;
  };
}
