import { userTracking } from '../../../api';
import type { ScreenNavigation } from '../../../components/screen';
import { navigationRef, passLock, type RouteRequest, resetTo } from '../../../navigation/navigationRef';
import { storage } from '../../../platform/storage';
import { store } from '../../../store';
import { NOTIFY_URL, NavigationEnumTypes as Route } from '../../../tables';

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
    const { name, params } = JSON.parse(text) as RouteRequest;
    // It stands inside a group.
    if (name === Route.SUBMIT_KYC) return { name: Route.SUBMIT_KYC_GROUP, params };
    return typeof name === 'string' && name ? { name, params } : undefined;
  } catch {
    return undefined;
  }
}

/** Opens the application to its owner. */
export async function unlock(navigation: ScreenNavigation): Promise<void> {
  const { userProfile } = store.getState().account;
  if (userProfile) userTracking.logUserCrashlytics(userProfile, 'User unlocked screen.').catch(() => undefined);
  const route = parse(await takePending());
  const main = { name: Route.MAIN };
  const isTab = route && tabs.includes(route.name);
  const routes = isTab ? [{ ...main, params: { screen: route.name, params: { ...route.params } } }] : [main, route];
  const hasUnder = navigation.canGoBack();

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
