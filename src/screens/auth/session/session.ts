import { AuthServices, type SignInResult, userTracking } from '../../../api';
import { passLock, resetTo } from '../../../navigation/navigationRef';
import { analytics } from '../../../platform/analytics';
import { storage } from '../../../platform/storage';
import {
  AccountReducerEnums,
  ActionTypesEnum,
  ChatSupportReducerEnums,
  readCached,
  resetReduxAction,
  setAccessToken,
  setEnabledBiometry,
  setLastUserID,
  setRefreshToken,
  setUserProfile,
  store,
  type UserProfile,
} from '../../../store';
import { NOTIFY_URL, NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

/** To the main tabs; whoever is not verified yet is asked to do that first. */
function goToHome() {
  const profile = readCached(AccountReducerEnums.userProfile);
  analytics.setUserID(String(profile?.ID ?? '')).catch(() => undefined);
  const main = { name: Route.MAIN };
  resetTo(Utils.isKyc(profile?.VerifiedLevel) ? [main] : [main, { name: Route.SUBMIT_KYC_GROUP }]);
}

/** Begins a session. Nothing of whoever was here before may be taken for the new person's. */
export function keepTokens(answer: SignInResult) {
  const { userProfile, profileInterest, membership } = AccountReducerEnums;
  store.dispatch(resetReduxAction([userProfile, profileInterest, membership]));
  store.dispatch(setUserProfile(''));
  store.dispatch(setAccessToken(answer.token, answer.expiration));
  store.dispatch(setRefreshToken(answer.refresh_token, answer.refresh_expiration));
}

function welcome(profile: UserProfile) {
  userTracking.logUserCrashlytics(profile, 'User signed in.').catch(() => undefined);
  const { lastUserID } = store.getState().account;
  if (String(lastUserID) === String(profile.ID)) return;
  const { chatSupportUsersSubscribes, chatSupportUsersUnread } = ChatSupportReducerEnums;
  const lists = [chatSupportUsersSubscribes, chatSupportUsersUnread];
  store.dispatch(resetReduxAction(lists, ActionTypesEnum.RESET_CHAT_SUPPORT));
  // What a notification of the former one asked for.
  if (lastUserID) storage.setItem(NOTIFY_URL, '').catch(() => undefined);
  store.dispatch(setLastUserID(profile.ID));
}

/** Stores the tokens of a sign-in and loads who it is; nobody when that fails. */
async function open(answer: SignInResult): Promise<UserProfile | undefined> {
  const { lastUserID } = store.getState().account;
  keepTokens(answer);
  const profile = await AuthServices.getUserProfile().catch(() => undefined);
  // Another person's face or finger must not open this account.
  if (!profile || String(lastUserID) !== String(profile.ID)) store.dispatch(setEnabledBiometry(false));
  if (profile) welcome(profile);
  return profile;
}

/**
 * What follows a successful sign-in; nothing after one that was cancelled. `socialType` is given for Facebook and Apple,
 * whose accounts can come without an e-mail address.
 */
export async function startSession(answer: SignInResult | false | undefined, socialType?: number): Promise<void> {
  if (!answer) return;
  const profile = await open(answer);
  const isFromElsewhere = socialType !== undefined;
  if (isFromElsewhere && !profile) return;

  const { biometryType } = store.getState().account;
  const params = { biometryType, onNavigate: goToHome };
  const form = { name: Route.SIGN_IN };
  // The lock and the code prompt go as well, if the form was opened from one or led to the other.
  passLock(() => {
    if (isFromElsewhere && !profile?.Email) {
      resetTo([form, { name: Route.SETTING_APPLE_EMAIL, params: { ...params, socialType } }]);
    } else if (biometryType) {
      const offer = { name: Route.SETTING_BIOMETRY_LOGIN, params };
      resetTo(isFromElsewhere ? [form, offer] : [offer]);
    } else {
      goToHome();
    }
  });
}
