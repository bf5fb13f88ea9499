import { getCurrentRoute, isLocked, navigate, type RouteRequest, resetTo } from '../navigation/navigationRef';
import { analytics } from '../platform/analytics';
import { device } from '../platform/device';
import { push } from '../platform/push';
import type { OpenedNotification } from '../platform/push/types';
import { settings } from '../settings';
import { deleteAlert, keepPendingRoute, store, storeReady, takePendingRoute } from '../store';
import { ENV_PRODUCTION, NavigationEnumTypes as Route } from '../tables';
import { Utils } from '../utils';

/** Nobody proved yet that the account is theirs: what a notification wants must wait. */
const mustWait = () => isLocked() || !store.getState().account.token;

function follow(route: RouteRequest) {
  if (route.name === Route.CHAT_SUPPORT_GROUP || route.name === Route.CHAT_SUPPORT_REPLY) {
    resetTo([
      { name: Route.MAIN },
      { name: Route.CHAT_SUPPORT, params: route },
      { name: Route.CHAT_SUPPORT_GROUP, params: route },
    ]);
  } else if (route.name === Route.LOTTERY) {
    navigate(Route.LOTTERY, { screen: Route.LOTTERY_DASHBOARD });
  } else {
    navigate(route.name, route.params);
  }
}

function count({ launchURL, title }: OpenedNotification, screen: string | undefined) {
  if (settings.ENV_TYPE !== ENV_PRODUCTION) return;
  const params = { source: device.os, campaign: launchURL, title, notification_id: screen };
  analytics.event('open_notification', params).catch(() => undefined);
}

/** Opens what a notification is about; while the application is locked, the lock screen or the home tab does it later. */
export async function openNotification(notification: OpenedNotification): Promise<void> {
  try {
    // What waits for the owner is told them all the same.
    if (!mustWait()) store.dispatch(deleteAlert());
    const text = Utils.convertDeepLinkToRoute(notification.launchURL);
    const screen = getCurrentRoute()?.name;
    await keepPendingRoute(text);
    count(notification, screen);
    await storeReady;
    if (mustWait()) return;
    const route = await takePendingRoute();
    // The lock can have closed in the meantime.
    if (mustWait()) await keepPendingRoute(text);
    else if (route) follow(route);
  } catch {
    // A notification that can't be followed opens the application, and nothing more.
  }
}

/** For the life of the process. */
export const onOpened = () => push.onOpened((notification) => void openNotification(notification));
