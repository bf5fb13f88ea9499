import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../../navigation/navigationRef';

/** Takes away this one screen, wherever it lies by now: the lock may have come over it, or somebody may have left it. */
export function closeScreen(key: string) {
  const root = navigationRef.getRootState();
  const stack = [root, root?.routes[0]?.state].find((one) => one?.routes.some((route) => route.key === key));
  if (stack?.key) navigationRef.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
}
