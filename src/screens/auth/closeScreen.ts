import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../../navigation/navigationRef';

/** Takes away this one screen, wherever it lies by now: the lock may have come over it, or somebody may have left it. */
export function closeScreen(key: string) {
  const stack = navigationRef.getRootState()?.routes[0]?.state;
  if (!stack?.key || !stack.routes.some((route) => route.key === key)) return;
  navigationRef.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
}
