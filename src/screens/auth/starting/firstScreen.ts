import { AccountServices, endSession, thisSession, withPatience } from '../../../api';
import type { RouteRequest } from '../../../navigation/navigationRef';
import { store } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';

const signIn: RouteRequest = { name: Route.SIGN_IN };

/** What every later screen relies on, whoever is signed in. It says nothing about them, and ends no session. */
export const loadForAll = () =>
  Promise.all([
    AccountServices.getSupportBiometry(),
    // They land in the store, whenever they come.
    withPatience(
      Promise.all([
        AccountServices.getVariableContent(),
        AccountServices.getSystemConfig(),
        AccountServices.getInfoLocation(),
        AccountServices.getUserInternal(),
      ]),
    ),
  ]);

/** Loads that, and says which screen comes first. */
async function find(): Promise<RouteRequest> {
  // As they were stored: the sensor may answer differently now, which must not open anything.
  const { enabledBiometry, biometryType, token, userProfile } = store.getState().account;
  const isSame = thisSession();
  // Somebody can have signed in meanwhile, in another tab: what the start finds out says nothing about them.
  const endStored = () => {
    if (isSame()) endSession();
  };
  await loadForAll();

  if (enabledBiometry && biometryType && userProfile) return { name: Route.LOCK_SCREEN, params: { biometryType } };
  if (enabledBiometry) {
    // The stored session was behind a proof that can't be given any more: it must not outlive it. Or it was begun over the
    // lock, and nobody knows yet whose it is: the finger of the phone's owner must not open it.
    endStored();
    return signIn;
  }
  if (!token) return signIn;

  let forget = () => {};
  // What was asked in a session that is over is answered no more.
  const isOver = new Promise<void>((resolve) => {
    forget = store.subscribe(() => isSame() || resolve());
  });
  try {
    await Promise.race([AccountServices.getUserProfile(), isOver]);
  } catch {
    endStored();
    return signIn;
  } finally {
    forget();
  }
  if (!isSame()) return store.getState().account.token ? find() : signIn;
  // The first screen can do without these.
  AccountServices.getAvailableCredit().catch(() => undefined);
  void AccountServices.getAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false });
  return { name: Route.MAIN };
}

/** The first screen where it needs no looking up: nobody is signed in here, and what the start loads is for later. */
export function firstAtOnce(): RouteRequest | undefined {
  const { enabledBiometry, token } = store.getState().account;
  return enabledBiometry || token ? undefined : signIn;
}

let begun: { isSame: () => boolean; screen: Promise<RouteRequest> } | undefined;
/** At the start of the process: the answers are on their way while the first drawing is made. */
export function beginStart() {
  begun = { isSame: thisSession(), screen: find() };
}

export function findFirstScreen(): Promise<RouteRequest> {
  // A phone can open the application once more in the same process, when somebody has signed in since.
  const screen = begun?.isSame() ? begun.screen : find();
  begun = undefined;
  return screen;
}
