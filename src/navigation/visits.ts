import { network } from '../platform/network';
import type { Visit } from './activity';
import { getCurrentRoute } from './navigationRef';

/** When nothing is to be done, or after a second. */
export const idle = () =>
  new Promise<void>((go) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => go(), { timeout: 1000 });
    else setTimeout(go, 200);
  });

let tellFirst = () => {};
/** Settles once the first screen stands there and can be used: whatever that does without comes after it. */
export const atRest = new Promise<void>((resolve) => {
  tellFirst = resolve;
}).then(idle);

/** Screens that have drawn: one that is opened for the first time still has to arrive. */
const drawn = new Set<string>();
let hasMoved = false;
let lastName = '';
/** The kind of connection there is, once the first word of it has come. */
let connection: Promise<string>;

/** Settles once all is there that the last visit is written down with. */
let ready: Promise<unknown> = Promise.resolve();
export const readyToRecord = () => ready;

/** Writes down a visit once its screen has drawn: by then the screen has said what it is visited for. */
function record() {
  const route = getCurrentRoute();
  if (!hasMoved || !route || !drawn.has(route.key) || route.name === lastName) return;
  lastName = route.name;
  // The table of screens is long, and nobody waits for it.
  const tools = atRest.then(() => Promise.all([import('./activity'), connection]));
  ready = tools.then(([{ logVisit }, type]) => logVisit(route as Visit, type)).catch(() => undefined);
}

/** The navigation went somewhere; where it begins is no visit. */
export function onMoved() {
  hasMoved = true;
  record();
}

let tellHome = () => {};
/** Settles once home stands there: it leads to all other screens. */
export const homeAtRest = new Promise<void>((resolve) => {
  tellHome = resolve;
}).then(idle);

/** These only hold others, or give way to them. */
const frames = ['STARTING', 'ROOT', 'MAIN'];

/** Gives what to call when the screen goes. */
export function onDrawn({ key, name }: { key: string; name: string }) {
  if (!frames.includes(name)) tellFirst();
  if (name === 'HOME') tellHome();
  drawn.add(key);
  record();
  return () => void drawn.delete(key);
}

/** For as long as there is a navigation. One that begins at a screen of its own, and not at the start's, visits that. */
export function followVisits(beginsWithVisit = false) {
  hasMoved = beginsWithVisit;
  lastName = '';
  let leave: (() => void) | undefined = () => undefined;
  connection = new Promise((tell) => {
    void atRest.then(() => {
      leave &&= network.subscribeType((type) => {
        tell(type);
        connection = Promise.resolve(type);
      });
    });
  });
  record();
  return () => {
    leave?.();
    leave = undefined;
    ready = Promise.resolve();
  };
}
