import { isLocked, navigate } from '../navigation/navigationRef';
import type { AppStateName } from '../platform/appState';
import { deleteAlert, store } from '../store';
import { NavigationEnumTypes as Route } from '../tables';

const minute = 60_000;
/** Whole minutes away after which the phone's holder has to prove who they are. */
const patience = 5;

/** Locks an application that comes back after a while, for those who unlock with their face or finger. */
export function watchAbsence(initial: AppStateName, now = () => Date.now()) {
  let last = initial;
  let leftAt: number | undefined;

  return function handleAppStateChange(next: AppStateName) {
    if (store.getState().account.enabledBiometry) {
      if (next === 'inactive' || next === 'background') {
        leftAt = now();
      } else if (next === 'active' && last !== 'active') {
        const isLong = leftAt !== undefined && Math.floor((now() - leftAt) / minute) >= patience;
        leftAt = undefined;
        if (isLong && !isLocked()) {
          store.dispatch(deleteAlert());
          navigate(Route.LOCK_SCREEN);
        }
      }
    }
    last = next;
  };
}
