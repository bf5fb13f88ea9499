import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * `navigate` returns to a screen that is already open instead of opening it twice: the screens above it go. The library
 * does so only when asked with `pop`.
 */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const payload = action.payload as { pop?: boolean } | undefined;
    const asked = action.type === 'NAVIGATE' && payload?.pop === undefined;
    return original.getStateForAction(
      state,
      asked ? { ...action, payload: { ...payload, pop: true } } : action,
      options,
    );
  },
});
