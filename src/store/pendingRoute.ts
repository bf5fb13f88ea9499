import type { RouteRequest } from '../navigation/navigationRef';
import { storage } from '../platform/storage';
import { NOTIFY_URL } from '../tables';
import { readNotifyRoute } from '../utils/notifyRoute';

/** Keeps the route that a notification or a link asks for, until somebody has proved who they are. */
export const keepPendingRoute = (route: string): Promise<void> => storage.setItem(NOTIFY_URL, route);

/** Gives it once: what fails shall not fail at every unlock. */
export async function takePendingRoute(): Promise<RouteRequest | undefined> {
  try {
    const text = await storage.getItem(NOTIFY_URL);
    if (text) await storage.setItem(NOTIFY_URL, '');
    return readNotifyRoute(text);
  } catch {
    return undefined;
  }
}
