import { getCurrentRoute, navigationRef } from '../../navigation/navigationRef';
import type { OnBack } from './types';

const listeners: (() => boolean)[] = [];

/** One entry lies on top of the page's history: taking it away is the press of the browser's back button. */
const guard = () => globalThis.history.pushState({ guard: true }, '');

function leaveScreen(): boolean {
  // Whoever stands before the lock stays there.
  if (['STARTING', 'LOCK_SCREEN'].includes(getCurrentRoute()?.name ?? '')) return true;
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

// Browsers pass over entries that were made before the first touch.
for (const touch of ['pointerdown', 'keydown']) globalThis.addEventListener?.(touch, begin, true);
function begin() {
  for (const touch of ['pointerdown', 'keydown']) globalThis.removeEventListener(touch, begin, true);
  guard();
  globalThis.addEventListener('popstate', () => {
    const isTaken = [...listeners].reverse().some((listener) => listener()) || leaveScreen();
    if (isTaken) guard();
    else globalThis.history.back();
  });
}

/**
 * The browser's way back leads through the screens, as the button of a phone does. The listener that came last is asked
 * first; when nobody cares and no screen lies below, the page is left.
 */
export const onBack: OnBack = (listener) => {
  listeners.push(listener);
  return () => {
    const at = listeners.lastIndexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
  };
};
