import { AuthServices } from '../../api';
import { isLocked, navigate } from '../../navigation/navigationRef';
import { takePendingRoute } from '../../store';
import { NOTIFY_TYPE_COMPLETED } from '../../tables';

/** Opens what a notification asked for before anybody had signed in; under the lock, unlocking does that. */
export async function openPendingRoute(): Promise<void> {
  if (isLocked()) return;
  const route = await takePendingRoute();
  if (route) navigate(route.name, route.params);
}

const patience = 10_000;

/** Praises whoever has just installed the application, once they have looked around. Gives the way to call it off. */
export function praiseInstalling() {
  const praise = () => void AuthServices.checkBadgeComplete(NOTIFY_TYPE_COMPLETED.activity_install_app);
  const timer = setTimeout(praise, patience);
  return () => clearTimeout(timer);
}
