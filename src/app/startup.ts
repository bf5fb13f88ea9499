import { atRest } from '../navigation';
import { appState } from '../platform/appState';
import { untilThere } from '../platform/lateScripts';
import { links } from '../platform/links';
import { handleDynamicLink } from './links';
import { watchAbsence } from './lock';
import { watchSession } from './session';

// What was fetched before the application was ended goes at once, or not at all: later somebody may be reading a paper.
void atRest
  .then(() => import('../platform/files'))
  .then(({ files }) => files.clear())
  .catch(() => undefined);

/** Joins the application to the world around it. Nothing waits for anything. Gives the way back. */
export function startUp(): () => void {
  const subscription = appState.subscribe(watchAbsence(appState.current()));
  const forgetSession = watchSession();
  const unsubscribe = links.subscribe((link) => void handleDynamicLink(link));
  links
    .initial()
    .then((link) => link && handleDynamicLink(link))
    .catch(() => undefined);
  let isOver = false;
  let endLater: (() => void) | undefined;
  // Vendors' packages are heavy, and the first screen needs none of this.
  void atRest
    .then(() => untilThere(() => import('./later')))
    .then(({ startLater }) => {
      if (!isOver) endLater = startLater();
    });
  return () => {
    isOver = true;
    endLater?.();
    subscription.remove();
    forgetSession();
    unsubscribe();
  };
}
