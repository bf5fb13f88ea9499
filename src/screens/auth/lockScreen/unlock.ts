import { userTracking } from '../../../api';
import type { ScreenNavigation } from '../../../components/screen';
import { navigationRef, passLock, type RouteRequest, resetTo } from '../../../navigation/navigationRef';
import { storage } from '../../../platform/storage';
import { store } from '../../../store';
import { NOTIFY_URL, NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

const tabs: string[] = [Route.HOME, Route.CRYPTO, Route.ACCOUNT];

/** The screen that a notification or a link asked for while the application was locked. */
async function takePending(): Promise<string> {
  try {
    const text = await storage.getItem(NOTIFY_URL);
    // Before it is followed: what fails shall not fail at every unlock.
    if (text) await storage.setItem(NOTIFY_URL, '');
    return text ?? '';
  } catch {
    return '';
  }
}

function parse(text: string): RouteRequest | undefined {
  try {
    const route = JSON.parse(text) as RouteRequest | null;
    return typeof route?.name === 'string' && route.name ? route : undefined;
  } catch {
    return undefined;
  }
}

/** Opens the application to its owner. */
export async function unlock(navigation: ScreenNavigation): Promise<void> {
  const { userProfile } = store.getState().account;
  if (userProfile) userTracking.logUserCrashlytics(userProfile, 'User unlocked screen.').catch(() => undefined);
  const text = await takePending();
  const route = parse(text);
  const main = { name: Route.MAIN };
  let isFollowed = false;

  const steps = passLock(() => {
    if (route && tabs.includes(route.name)) {
      isFollowed = resetTo([{ ...main, params: { screen: route.name, params: { ...route.params } } }]);
    } else if (route) {
      isFollowed = resetTo([main, route]);
    }
    if (isFollowed) return;
    if (navigation.canGoBack()) navigation.goBack();
    else resetTo([main]);
  });
  if (isFollowed) return;
  // What the screens under the lock wanted to open meanwhile.
  for (const step of steps) navigationRef.dispatch(step);
  // A screen inside a group has no place of its own among the others.
  if (route) Utils.followNotifyRoute(text);
}
