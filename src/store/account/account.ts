/*
 * Makes the actions of the account slice and applies them to its state. Most setters come from
 * `creator` and carry one value, which accountReducer stores under the key that `keyOf` gives for
 * the action's type. Tokens travel with their expiry and have cases of their own, as signing out
 * does. A further plain field therefore needs a setter, an entry in `keyOf` and a key in
 * AccountState.
 */
import { ActionTypesEnum, type StoreAction } from '../actionTypes';
import type { AccountState } from './types';

/** Key names of the `account` slice; some name entries of the keyed cache instead. */
export const AccountReducerEnums = {
  token: 'token',
  tokenExpire: 'tokenExpire',
  refreshTokenExpire: 'accessTokenExpire',
  refreshToken: 'refreshToken',
  userProfile: 'userProfile',
  deviceToken: 'deviceToken',
  infoLocation: 'infoLocation',
  profileInterest: 'profileInterest',
  enabledBiometry: 'enabledBiometry',
  systemConfig: 'systemConfig',
  availableWithdraw: 'availableWithdraw',
  biometryType: 'biometryType',
  loginType: 'loginType',
  lastEmailLogin: 'lastEmailLogin',
  referralPromotion: 'referralPromotion',
  membership: 'membership',
  unReadNotify: 'unReadNotify',
  linkBanks: 'linkBanks',
  accreditation: 'accreditation',
  systemVariable: 'systemVariable',
  userInternal: 'userInternal',
  lastUserID: 'lastUserID',
  userKYCStep: 'userKYCStep',
  userKYCDocumentType: 'userKYCDocumentType',
  userKYCErrors: 'userKYCErrors',
  signUpFromSource: 'signUpFromSource',
  userKYCIsUS: 'userKYCIsUS',
} as const;

/**
 * The key is there for the compiler only: it binds the payload to that field's type and is not
 * used at run time. Where the value lands is decided by `keyOf`, so both have to name the same
 * field. The empty text is accepted for every field.
 */
const creator =
  <K extends keyof AccountState>(type: string, _key: K) =>
  (payload: AccountState[K] | '') => ({ type, payload });

const type = ActionTypesEnum;

/**
 * Token and expiry share one action, so the state never pairs a new token with the expiry of the
 * old one.
 */
export const setAccessToken = (token: string, expiration: string) => ({
  type: type.SET_ACCESS_TOKEN,
  payload: { token, expiration },
});
/**
 * The expiry ends up in `accessTokenExpire`, not under the name it has here.
 */
export const setRefreshToken = (refresh_token: string, refresh_expiration: string) => ({
  type: type.SET_REFRESH_TOKEN,
  payload: { refresh_token, refresh_expiration },
});
/**
 * Carries nothing: what is emptied is listed in `signedOut`.
 */
export const signOut = () => ({ type: type.SIGN_OUT });
export const setUserProfile = creator(type.SET_USER_PROFILE, 'userProfile');
export const setDeviceToken = creator(type.SET_DEVICE_TOKEN, 'deviceToken');
export const setInfoLocation = creator(type.SET_INFO_LOCATION, 'infoLocation');
export const setProfileInterest = creator(type.SET_PROFILE_INTEREST, 'profileInterest');
export const setEnabledBiometry = creator(type.SET_ENABLED_BIOMETRY, 'enabledBiometry');
export const setSystemConfig = creator(type.SET_SYSTEM_CONFIG, 'systemConfig');
export const setAvailableWithdraw = creator(type.SET_AVAILABLE_WITHDRAW, 'availableWithdraw');
export const setBiometryType = creator(type.SET_BIOMETRY_TYPE, 'biometryType');
export const setLoginType = creator(type.SET_LOGIN_TYPE, 'loginType');
export const setLastEmailLogin = creator(type.SET_LAST_EMAIL, 'lastEmailLogin');
export const setReferralPromotion = creator(type.SET_REFERRAL_PROMOTION, 'referralPromotion');
export const setUnReadNotify = creator(type.UN_READ_NOTIFY, 'unReadNotify');
export const setLinkBanks = creator(type.SET_LINK_BANKS, 'linkBanks');
export const setAccreditation = creator(type.SET_ACCREDITATION, 'accreditation');
export const setLastUserID = creator(type.SET_LAST_USER_ID, 'lastUserID');
export const setSignUpFromSource = creator(type.SIGN_UP_FROM_SOURCE, 'signUpFromSource');

/** Types that store their payload whole under one key. */
const keyOf: Record<string, keyof AccountState> = {
  [type.SET_USER_PROFILE]: 'userProfile',
  [type.SET_DEVICE_TOKEN]: 'deviceToken',
  [type.SET_INFO_LOCATION]: 'infoLocation',
  [type.SET_PROFILE_INTEREST]: 'profileInterest',
  [type.SET_ENABLED_BIOMETRY]: 'enabledBiometry',
  [type.SET_SYSTEM_CONFIG]: 'systemConfig',
  [type.SET_AVAILABLE_WITHDRAW]: 'availableWithdraw',
  [type.SET_BIOMETRY_TYPE]: 'biometryType',
  [type.SET_LOGIN_TYPE]: 'loginType',
  [type.SET_LAST_EMAIL]: 'lastEmailLogin',
  [type.SET_REFERRAL_PROMOTION]: 'referralPromotion',
  [type.UN_READ_NOTIFY]: 'unReadNotify',
  [type.SET_LINK_BANKS]: 'linkBanks',
  [type.SET_ACCREDITATION]: 'accreditation',
  [type.SET_LAST_USER_ID]: 'lastUserID',
  [type.SIGN_UP_FROM_SOURCE]: 'signUpFromSource',
};

/**
 * Only these fields are reset. The rest, such as lastEmailLogin, lastUserID and deviceToken,
 * outlive a sign-out, so a new field that belongs to the session has to be added here.
 */
const signedOut = {
  token: '',
  tokenExpire: '',
  accessTokenExpire: '',
  refreshToken: '',
  userProfile: '',
  enabledBiometry: false,
} as const;

/**
 * The default gives the first call, which has no state yet, an empty record. Each change returns a
 * new object and leaves the old one as it was.
 */
export function accountReducer(state: AccountState = {}, action: StoreAction): AccountState {
  switch (action.type) {
    case type.SET_ACCESS_TOKEN: {
      // The cast is right only while actions of this type are built by setAccessToken; nothing
      // checks the payload at run time.
      const { token, expiration } = (action as ReturnType<typeof setAccessToken>).payload;
      return { ...state, token, tokenExpire: expiration };
    }
    case type.SET_REFRESH_TOKEN: {
      const payload = (action as ReturnType<typeof setRefreshToken>).payload;
      return { ...state, refreshToken: payload.refresh_token, accessTokenExpire: payload.refresh_expiration };
    }
    case type.SIGN_OUT:
      // Spread last, so the emptied fields win over those in the state.
      return { ...state, ...signedOut };
    default:
      // The payload replaces the old value whole, without merging: UN_READ_NOTIFY with 3 sets
      // unReadNotify to 3. hasOwn keeps inherited names such as "toString" from passing as types.
      // For an unknown type the same object comes back, so a comparison by identity sees no
      // change.
      return Object.hasOwn(keyOf, action.type) ? { ...state, [keyOf[action.type] as string]: action.payload } : state;
  }
}
