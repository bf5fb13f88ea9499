import { isLocked, navigate } from '../navigation/navigationRef';
import type { AppStateName } from '../platform/appState';
import { deleteAlert, deleteToast, store } from '../store';
import { NavigationEnumTypes as Route } from '../tables';
import { isLongAgo } from '../utils/absence';

/** Locks an application that comes back after a while, for those who unlock with their face or finger. */
export function watchAbsence(initial: AppStateName, now = () => Date.now()) {
  let last = initial;
  let leftAt: number | undefined;

  return function handleAppStateChange(next: AppStateName) {
    if (store.getState().account.enabledBiometry) {
      if (next === 'inactive' || next === 'background') {
        leftAt = now();
      } else if (next === 'active' && last !== 'active') {
        const isLong = leftAt !== undefined && isLongAgo(leftAt, now());
        leftAt = undefined;
        if (isLong && !isLocked()) {
          // They would lie above the lock.
          store.dispatch(deleteAlert());
          store.dispatch(deleteToast(store.getState().toast.toasts[0]?.timestamp));
          navigate(Route.LOCK_SCREEN);
        }
      }
    }
    last = next;
  };
}
