import { AuthServices, type AuthTokenResult, endSession, type SignInResult, userTracking } from '../../api';
import { askAlert } from '../../components';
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

/** To the main tabs; whoever is known not to be verified yet is asked to do that first. */
function goToHome() {
  const profile = readCached(AccountReducerEnums.userProfile);
  analytics.setUserID(String(profile?.ID ?? '')).catch(() => undefined);
  const main = { name: Route.MAIN };
  const isUnverified = profile !== undefined && !Utils.isKyc(profile.VerifiedLevel);
  resetTo(isUnverified ? [main, { name: Route.SUBMIT_KYC_GROUP }] : [main]);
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

type Door = 'SIGN_IN' | 'SIGN_UP';

/**
 * Whose session it is. Without that nobody knows what to open: the person is told, and can try again. If they don't, they
 * stay at the door that they came to; what lies under it belongs to somebody else.
 */
async function loadOwner(door: Door): Promise<UserProfile> {
  try {
    return await AuthServices.getUserProfile();
  } catch {
    // Nothing that lies here may be taken for theirs, also when the application is closed now.
    store.dispatch(setAnotherCustomer());
  }
  const buttons = [{ text: 'common.button.cancel', style: 'cancel' as const }, { text: 'common.button.try_again' }];
  const question = {
    des: 'sign_in.profile_failed',
    buttons,
    cancelable: false,
    status: 'fail',
    isPublic: true,
  } as const;
  const isOver = !store.getState().account.token;
  if (!isOver && (await askAlert(question)) === 1) return loadOwner(door);
  endSession();
  passLock(() => resetTo([{ name: door }]));
  throw new Error('sign_in.session_ended');
}

/** Begins a session and loads whose it is. Nothing of whoever was here before is taken for theirs. */
export async function openSession(answer: Admission, door: Door): Promise<UserProfile> {
  const { userProfile, profileInterest, membership } = AccountReducerEnums;
  store.dispatch(resetReduxAction([userProfile, profileInterest, membership]));
  store.dispatch(setUserProfile(''));
  keepTokens(answer);
  const profile = await loadOwner(door);
  const { lastUserID } = store.getState().account;
  if (String(lastUserID) === String(profile.ID)) return profile;
  // What a notification of the former one asked for.
  if (lastUserID) keepPendingRoute('').catch(() => undefined);
  store.dispatch(setAnotherCustomer(profile.ID));
  return profile;
}

/**
 * What follows a successful sign-in; nothing after one that was cancelled. `socialType` is given for Facebook and Apple,
 * whose accounts can come without an e-mail address.
 */
export async function startSession(answer: SignInResult | false | undefined, socialType?: number): Promise<void> {
  if (!answer) return;
  const profile = await openSession(answer, 'SIGN_IN');
  userTracking.logUserCrashlytics(profile, 'User signed in.').catch(() => undefined);
  const isFromElsewhere = socialType !== undefined;

  // Whoever signs in quickly is here before the start has asked for it.
  const biometryType = await AuthServices.getSupportBiometry();
  const params = { biometryType, onNavigate: goToHome };
  const form: RouteRequest = { name: Route.SIGN_IN };
  // The lock and the code prompt go as well, if the form was opened from one or led to the other.
  passLock(() => {
    if (isFromElsewhere && !profile.Email) {
      resetTo([form, { name: Route.SETTING_APPLE_EMAIL, params: { ...params, socialType } }]);
    } else if (biometryType) {
      const offer: RouteRequest = { name: Route.SETTING_BIOMETRY_LOGIN, params: { ...params, biometryType } };
      resetTo(isFromElsewhere ? [form, offer] : [offer]);
    } else {
      goToHome();
    }
  });
}
