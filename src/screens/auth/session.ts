import { AuthServices, type AuthTokenResult, type SignInResult, userTracking } from '../../api';
import { passLock, type RouteRequest, resetTo } from '../../navigation/navigationRef';
import { analytics } from '../../platform/analytics';
import {
  AccountReducerEnums,
  keepPendingRoute,
  readCached,
  resetReduxAction,
  setAccessToken,
  setAnotherCustomer,
  setRefreshToken,
  setUserProfile,
  store,
  type UserProfile,
} from '../../store';
import { NavigationEnumTypes as Route } from '../../tables';
import { Utils } from '../../utils';

/** To the main tabs; whoever is not verified yet is asked to do that first. */
function goToHome() {
  const profile = readCached(AccountReducerEnums.userProfile);
  analytics.setUserID(String(profile?.ID ?? '')).catch(() => undefined);
  const main = { name: Route.MAIN };
  resetTo(Utils.isKyc(profile?.VerifiedLevel) ? [main] : [main, { name: Route.SUBMIT_KYC_GROUP }]);
}

/** What lets somebody in: a sign-in and a sign-up name the same things differently. */
export type Admission = SignInResult | AuthTokenResult;

function keepTokens(answer: Admission) {
  const isSignUp = 'Token' in answer;
  const [token, expires] = isSignUp ? [answer.Token, answer.Expired] : [answer.token, answer.expiration];
  const [refreshToken, refreshExpires] = isSignUp
    ? [answer.RefreshToken, answer.RefreshExpired]
    : [answer.refresh_token, answer.refresh_expiration];
  store.dispatch(setAccessToken(token, expires));
  store.dispatch(setRefreshToken(refreshToken, refreshExpires));
}

/** Begins a session and loads whose it is; nobody when that fails. Nothing of whoever was here before is taken for theirs. */
export async function openSession(answer: Admission): Promise<UserProfile | undefined> {
  const { userProfile, profileInterest, membership } = AccountReducerEnums;
  store.dispatch(resetReduxAction([userProfile, profileInterest, membership]));
  store.dispatch(setUserProfile(''));
  keepTokens(answer);
  const profile = await AuthServices.getUserProfile().catch(() => undefined);
  const { lastUserID } = store.getState().account;
  if (profile && String(lastUserID) === String(profile.ID)) return profile;
  // What a notification of the former one asked for.
  if (lastUserID) keepPendingRoute('').catch(() => undefined);
  store.dispatch(setAnotherCustomer(profile?.ID));
  return profile;
}

/**
 * Whether an account elsewhere told an e-mail address is not known without its profile: the person has to try again, on
 * the screen that they came from. What may lie under it belongs to somebody else.
 */
export function stayAt(screen: 'SIGN_IN' | 'SIGN_UP'): never {
  passLock(() => resetTo([{ name: screen }]));
  throw new Error('common.error');
}

/**
 * What follows a successful sign-in; nothing after one that was cancelled. `socialType` is given for Facebook and Apple,
 * whose accounts can come without an e-mail address.
 */
export async function startSession(answer: SignInResult | false | undefined, socialType?: number): Promise<void> {
  if (!answer) return;
  const profile = await openSession(answer);
  if (profile) userTracking.logUserCrashlytics(profile, 'User signed in.').catch(() => undefined);
  const isFromElsewhere = socialType !== undefined;
  if (isFromElsewhere && !profile) stayAt('SIGN_IN');

  const { biometryType } = store.getState().account;
  const params = { biometryType, onNavigate: goToHome };
  const form: RouteRequest = { name: Route.SIGN_IN };
  // The lock and the code prompt go as well, if the form was opened from one or led to the other.
  passLock(() => {
    if (isFromElsewhere && !profile?.Email) {
      resetTo([form, { name: Route.SETTING_APPLE_EMAIL, params: { ...params, socialType } }]);
    } else if (biometryType) {
      const offer: RouteRequest = { name: Route.SETTING_BIOMETRY_LOGIN, params: { ...params, biometryType } };
      resetTo(isFromElsewhere ? [form, offer] : [offer]);
    } else {
      goToHome();
    }
  });
}
