import type { OnBack } from './types';

const listeners: (() => boolean)[] = [];
let watching = false;

/** One entry lies on top of the page's history: taking it away is the press of the browser's back button. */
function watch() {
  if (watching) return;
  watching = true;
  const guard = () => globalThis.history.pushState({ guard: true }, '');
  guard();
  globalThis.addEventListener('popstate', () => {
    const isTaken = [...listeners].reverse().some((listener) => listener());
    if (isTaken) guard();
    else globalThis.history.back();
  });
}

/** The browser's way back. The listener that came last is asked first; when none cares, the page is left. */
export const onBack: OnBack = (listener) => {
  watch();
  listeners.push(listener);
  return () => {
    const at = listeners.lastIndexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
  };
};
