import type { NavigationAction } from '@react-navigation/native';

/** What may stand over the lock: the sign-in screen, and the other ways to prove who one is, to which that leads. */
export const waysIn = ['SIGN_IN', 'SIGN_UP', 'FORGOT_PASSWORD', 'GOOGLE_AUTHENTICATION', 'PRIVACY'] as const;
const isWayIn = (name: string) => (waysIn as readonly string[]).includes(name);
const lock = 'LOCK_SCREEN';

interface Routes {
  key?: string;
  routes: readonly { key?: string; name: string; params?: object; state?: object }[];
}

/** The main stack's routes with those over it, as the state of the root stack or of the main stack tells them. */
function namesOf({ routes }: Routes): string[] {
  return routes.flatMap(({ name, params, state }) => {
    if (name !== 'ROOT') return name;
    const first = (params as { screen?: string } | undefined)?.screen ?? '';
    return state ? (state as Routes).routes.map((route) => route.name) : first;
  });
}

function isClosed(names: string[]): boolean {
  const [first, ...more] = names.slice(names.lastIndexOf(lock) + 1);
  // A screen under the lock can want a code as well, for an order of its own.
  return first === undefined || (first === 'SIGN_IN' && more.every(isWayIn));
}

/** The lock covers an area that lies over the main stack, and with it all navigators but the root's. */
const isUnderLock = ({ key }: Routes, root: Routes | undefined) =>
  root?.routes.some(({ name }) => name === lock) === true && key !== root.key;

const opensAnother = (before: Routes, after: Routes) =>
  after.routes.some(({ key }) => !before.routes.some((route) => route.key === key));

let isProven = false;
let held: NavigationAction[] = [];

/**
 * Decides what becomes of the open screens while the lock is closed. Screens under it live on, and an answer that comes
 * late may want to open the next one: that would open the account to whoever holds the phone. Such a step is held.
 */
export function guardLock<State extends Routes>(
  before: State,
  after: State,
  root: Routes | undefined,
  action?: NavigationAction,
): State {
  const isHeld = isUnderLock(before, root)
    ? opensAnother(before, after)
    : namesOf(before).includes(lock) && !isClosed(namesOf(after));
  if (isProven || !isHeld) return after;
  if (action && action.type !== 'GO_BACK' && !action.type.startsWith('POP')) held.push(action);
  return before;
}

/** For who has just proved who they are: `go` may open anything. Gives the steps that were held until now. */
export function passLock(go: () => void): NavigationAction[] {
  const steps = held;
  held = [];
  isProven = true;
  try {
    go();
  } finally {
    isProven = false;
  }
  return steps;
}
