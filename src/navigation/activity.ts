import { addToGA, CommonServices, type UserActivity } from '../api';
import { network } from '../platform/network';
import { store } from '../store';
import { type RouteName, SCREEN_ACTIVITY_ROUTES, VERSION_APP, VERSION_APP_BUILD, WEB_ROUTES } from '../tables';
import { getCurrentRoute } from './navigationRef';

/** What a screen tells of its visit through its own params. */
interface VisitParams {
  logUserAction?: string;
  logUserData?: unknown;
  /** The tab that is open on it. */
  screenTabActive?: string;
}

interface Visit {
  name: string;
  params?: VisitParams;
}

/** A visit in the words of the platform's web site, as far as the screen has a page there. */
export function activityOf({ name, params = {} }: Visit, userID: number | undefined, connection: string): UserActivity {
  const { logUserAction, logUserData, screenTabActive: tab } = params;
  const row = SCREEN_ACTIVITY_ROUTES.find((one) => (tab ? one.activeTab === tab : one.name === name));
  const version = `v${VERSION_APP}(${VERSION_APP_BUILD})`;
  return {
    Category: row?.title ?? name,
    SubCategory: [row?.name ?? name, version, userID ?? '', connection].join('|'),
    Action: logUserAction || row?.action || 'View',
    URL: row ? WEB_ROUTES[row.url] : name,
    ...(logUserData ? { Data: JSON.stringify(logUserData) } : undefined),
  };
}

/** Screens that have drawn: one that is opened for the first time still has to arrive. */
const drawn = new Set<string>();
let hasMoved = false;
let lastName = '';
let connection = '';

/** Writes down a visit once its screen has drawn: by then the screen has said what it is visited for. */
function record() {
  const route = getCurrentRoute();
  if (!hasMoved || !route || !drawn.has(route.key) || route.name === lastName) return;
  lastName = route.name;
  const { userProfile } = store.getState().account;
  const activity = activityOf(route as Visit, userProfile ? userProfile.ID : undefined, connection);
  void CommonServices.logUserActivities(activity);
  void addToGA({ screen: route.name as RouteName, data: activity.Data });
}

/** The navigation went somewhere; where it begins is no visit. */
export function onMoved() {
  hasMoved = true;
  record();
}

/** Gives what to call when the screen goes. */
export function onDrawn(key: string) {
  drawn.add(key);
  record();
  return () => void drawn.delete(key);
}

/** For as long as there is a navigation. */
export function followVisits() {
  hasMoved = false;
  lastName = '';
  return network.subscribeType((type) => {
    connection = type;
  });
}
