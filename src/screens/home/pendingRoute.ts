import { AuthServices } from '../../api';
import { storage } from '../../platform/storage';
import { NOTIFY_TYPE_COMPLETED, NOTIFY_URL } from '../../tables';
import { Utils } from '../../utils';

const installed = 10_000;

/** Opens what a notification asked for before anybody had signed in; later praises whoever has just installed us. */
export async function openPendingRoute(): Promise<void> {
  setTimeout(() => void AuthServices.checkBadgeComplete(NOTIFY_TYPE_COMPLETED.activity_install_app), installed);
  try {
    const route = await storage.getItem(NOTIFY_URL);
    if (!route) return;
    Utils.followNotifyRoute(route);
    await storage.setItem(NOTIFY_URL, '');
  } catch {
    // What can't be read opens nothing.
  }
}
