import { thisSession } from '../api/auth/session';
import { resetNavigationUnAuth } from '../navigation/navigationRef';
import { forgetPrivate, store } from '../store';

const hasSession = () => Boolean(store.getState().account.token);

/**
 * Nothing of a customer's stays open or lies about without their session, whatever has ended it: somebody else can also
 * have signed in over the lock.
 */
export function watchSession(): () => void {
  let isSame = thisSession();
  let before = hasSession();
  return store.subscribe(() => {
    if (isSame()) return;
    isSame = thisSession();
    const [had, has] = [before, hasSession()];
    before = has;
    if (had && !has) resetNavigationUnAuth();
    // A browser that can't have this script has fetched no files.
    if (had) import('../platform/files').then(({ files }) => files.clear()).catch(() => undefined);
    else store.dispatch(forgetPrivate());
  });
}
