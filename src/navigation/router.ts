import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { guardLock } from './lockGuard';
import { navigationRef } from './navigationRef';

/** While the first screens are drawn, nothing is open yet. */
const allOpen = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/**
 * `navigate` returns to a screen that is already open instead of opening it twice: the screens above it go. The library
 * does so only when asked with `pop`. Nothing gets past the lock.
 */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const payload = action.payload as { pop?: boolean } | undefined;
    const asked = action.type === 'NAVIGATE' && payload?.pop === undefined;
    const next = original.getStateForAction(
      state,
      asked ? { ...action, payload: { ...payload, pop: true } } : action,
      options,
    );
    return next && guardLock(state, next as State, allOpen(), action);
  },
  // A step inside a tab brings the tabs to the front.
  getStateForRouteFocus: (state, key) => guardLock(state, original.getStateForRouteFocus(state, key), allOpen()),
});
