/*
 * Ends the lock and chooses what appears: the pending route if there is one and it could be
 * opened, otherwise the screen under the lock, otherwise the main tabs. Steps held back meanwhile
 * are dispatched only when the screens under the lock come back.
 */
import { userTracking } from '../../../api';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { navigationRef, passLock, type RouteRequest, resetTo } from '../../../navigation/navigationRef';
import { store, takePendingRoute } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';

const tabs: string[] = [Route.HOME, Route.CRYPTO, Route.ACCOUNT];

/** Opens the application to its owner. */
export async function unlock(navigation: ScreenNavigation): Promise<void> {
  const { userProfile } = store.getState().account;
  if (userProfile) userTracking.logUserCrashlytics(userProfile, 'User unlocked screen.').catch(() => undefined);
  const route = await takePendingRoute();
  const main = { name: Route.MAIN };
  const isTab = route && tabs.includes(route.name);
  // A tab opens inside MAIN, another route on top of it. Without a route this holds `[main,
  // undefined]`, which line-up is then never passed on.
  const routes = isTab ? [{ ...main, params: { screen: route.name, params: { ...route.params } } }] : [main, route];
  const hasUnder = navigation.canGoBack();

  // Set in the callback and read after it, so `passLock` has to run the callback before it
  // returns.
  let isFollowed = false;
  const steps = passLock(() => {
    isFollowed = route !== undefined && resetTo(routes as RouteRequest[]);
    if (isFollowed) return;
    if (hasUnder) navigation.goBack();
    else resetTo([main]);
  });
  // What the screens under the lock wanted to open meanwhile.
  if (hasUnder && !isFollowed) for (const step of steps) navigationRef.dispatch(step);
}
