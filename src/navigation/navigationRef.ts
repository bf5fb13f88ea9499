import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

export { passLock } from './lockGuard';

/**
 * The handle of the navigation for code that is no screen. It stands below everything else of the application, so
 * that the HTTP client and the store can use it: it imports nothing of ours but the rule of the lock.
 */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

const rootRoutes = ['STARTING', 'ROOT', 'LOTTERY', 'NFT_REWARD_GROUP', 'BUDGETING_BOTTOM_TAB', 'DIALOG'];
let mainRoutes: readonly string[] = [];
/** The main stack tells its routes at start. */
export const setMainRoutes = (names: readonly string[]) => {
  mainRoutes = names;
};

export interface RouteRequest {
  name: string;
  params?: object;
}

export function navigate(name: string | undefined, params?: object) {
  if (name && navigationRef.isReady()) navigationRef.navigate(name, params);
}

export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/**
 * Replaces all that is open. Routes of the main stack lie under those of the root stack, whichever navigator is on top
 * now. A list that names a route which no stack has changes nothing and gives false.
 */
export function resetTo(routes: RouteRequest[]): boolean {
  if (!navigationRef.isReady() || routes.length === 0) return false;
  const main = routes.filter((route) => mainRoutes.includes(route.name));
  const root = routes.filter((route) => rootRoutes.includes(route.name));
  if (main.length + root.length < routes.length) return false;
  const inside: PartialState<NavigationState> = {
    index: Math.max(main.length - 1, 0),
    routes: main.length > 0 ? main : [{ name: 'MAIN' }],
  };
  const all = [{ name: 'ROOT', state: inside }, ...root.filter((route) => route.name !== 'ROOT')];
  const reset = CommonActions.reset({ index: all.length - 1, routes: all });
  navigationRef.dispatch({ ...reset, target: navigationRef.getRootState()?.key });
  return true;
}

/** The open routes of the main stack; nothing while it isn't drawn yet. */
const openMainRoutes = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map((route) => route.name);

/** Behind these two everything waits until somebody has proved who they are. */
const isDoor = (name: string) => name === 'SIGN_IN' || name === 'LOCK_SCREEN';

/** To the sign-in (or lock) screen alone, unless one of the two is already open. */
export function resetNavigationUnAuth(lock = false) {
  if (!navigationRef.isReady() || openMainRoutes()?.some(isDoor)) return;
  resetTo([{ name: lock ? 'LOCK_SCREEN' : 'SIGN_IN' }]);
}

/** Nobody has proved yet who holds the phone: nothing from outside may open a screen. */
export function isLocked(): boolean {
  if (!navigationRef.isReady()) return true;
  // Before its first screen is there, the starting screen is, or a reset has just been asked for.
  return openMainRoutes()?.some(isDoor) ?? true;
}
