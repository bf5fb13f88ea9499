import { resetNavigationUnAuth } from '../navigation/navigationRef';
import { forgetPrivate, store } from '../store';

const hasSession = () => Boolean(store.getState().account.token);

/** Nothing of a customer's stays open or lies about without their session, whatever has ended it. */
export function watchSession(): () => void {
  let before = hasSession();
  return store.subscribe(() => {
    const now = hasSession();
    if (before && !now) {
      resetNavigationUnAuth();
      // A browser that can't have this script has fetched no files.
      import('../platform/files').then(({ files }) => files.clear()).catch(() => undefined);
    }
    const isNew = now && !before;
    before = now;
    if (isNew) store.dispatch(forgetPrivate());
  });
}
