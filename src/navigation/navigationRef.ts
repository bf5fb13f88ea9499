import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

/**
 * The handle of the navigation for code that is no screen. It stands below everything else of the application, so
 * that the HTTP client and the store can use it: it imports nothing of ours.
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

/** The routes of the main stack, as far as it is open. */
function openMainRoutes(): string[] {
  if (!navigationRef.isReady()) return [];
  const root = navigationRef.getRootState();
  return (root?.routes[0]?.state?.routes ?? []).map((route) => route.name);
}

/** To the sign-in (or lock) screen alone, unless one of the two is already open. */
export function resetNavigationUnAuth(lock = false) {
  if (!navigationRef.isReady()) return;
  const open = openMainRoutes();
  if (open.includes('SIGN_IN') || open.includes('LOCK_SCREEN')) return;
  resetTo([{ name: lock ? 'LOCK_SCREEN' : 'SIGN_IN' }]);
}

/** Nobody has proved yet who holds the phone: nothing from outside may open a screen. */
export function isLocked(): boolean {
  if (!navigationRef.isReady()) return true;
  const root = navigationRef.getRootState();
  return !root || root.routes.some((route) => route.name === 'STARTING') || openMainRoutes().includes('LOCK_SCREEN');
}
