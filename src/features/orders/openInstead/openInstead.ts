import { CommonActions } from '@react-navigation/native';
import { navigate, navigationRef, type PlainRoute, type RouteParams } from '../../../navigation/navigationRef';
import type { RouteName } from '../../../tables';

/** Opens a screen in place of those on which something was ordered: no way leads back to them. */
export function openInstead(replaced: RouteName[], name: PlainRoute, params?: RouteParams[PlainRoute]) {
  const isReplaced = (route: { name: string }) => replaced.includes(route.name as RouteName);
  const stack = navigationRef.getRootState()?.routes.find(({ state }) => state?.routes.some(isReplaced))?.state;
  if (!stack?.key) return navigate(name, params);
  const below = stack.routes.filter((route) => !isReplaced(route));
  const reset = CommonActions.reset({ ...stack, routes: [...below, { name, params }], index: below.length } as never);
  return navigationRef.dispatch({ ...reset, target: stack.key });
}
