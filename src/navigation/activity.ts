import { addToGA, CommonServices, type UserActivity } from '../api';
import { store } from '../store';
import { type RouteName, SCREEN_ACTIVITY_ROUTES, VERSION_APP, VERSION_APP_BUILD, WEB_ROUTES } from '../tables';

/** What a screen tells of its visit through its own params. */
interface VisitParams {
  logUserAction?: string;
  logUserData?: unknown;
  /** The tab that is open on it. */
  screenTabActive?: string;
}

export interface Visit {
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

/** Tells the platform, and whoever counts visits. */
export function logVisit(visit: Visit, connection: string) {
  const { userProfile } = store.getState().account;
  const activity = activityOf(visit, userProfile ? userProfile.ID : undefined, connection);
  void CommonServices.logUserActivities(activity);
  void addToGA({ screen: visit.name as RouteName, data: activity.Data });
}
