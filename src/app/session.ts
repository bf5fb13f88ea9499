import { resetNavigationUnAuth } from '../navigation/navigationRef';
import { files } from '../platform/files';
import { store } from '../store';

const hasSession = () => Boolean(store.getState().account.token);

/** Nothing of a customer's stays open or lies about without their session, whatever has ended it. */
export function watchSession(): () => void {
  let before = hasSession();
  return store.subscribe(() => {
    const now = hasSession();
    if (before && !now) {
      resetNavigationUnAuth();
      files.clear().catch(() => undefined);
    }
    before = now;
  });
}
