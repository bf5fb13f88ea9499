/*
 * Opens, renews and ends a customer's session. Signing in by email, signing in socially and
 * signing up take the same path: describe the device, post the values, turn known refusals into
 * errors a caller can tell apart, then check the token before handing it to
 * `setDefaultAuthorization` and updating the store. Both kinds of sign-in also save the returned
 * session name, which `describeDevice` reads back for the next sign-in or token refresh. A refresh
 * replaces both stored tokens, while a sign-out reads the token before the local session ends.
 */
import { t } from '../../i18n';
import { device } from '../../platform/device';
import { sharedStorage } from '../../platform/sharedStorage';
import { storage } from '../../platform/storage';
import {
  renewed,
  setAccessToken,
  setLastEmailLogin,
  setLoginType,
  setRefreshToken,
  setSignUpFromSource,
  store,
} from '../../store';
import { LOGIN_TYPE_EMAIL } from '../../tables';
import type { ErrorRecord } from '../../utils';
import { addEventToGA } from '../analytics';
import {
  GOOGLE_AUTH_REQUIRE,
  GOOGLE_CAPTCHA_ERROR,
  GOOGLE_CAPTCHA_ERROR_CODE,
  HEADER_X_CAPTCHA_V3,
  HTTP_STATUS_401,
  HTTP_STATUS_403,
  SIGN_UP_EMAIL_EXISTS,
} from '../codes';
import {
  endSession,
  type FetchOptions,
  fetchTool,
  SIGN_IN_PATH,
  SIGN_UP_PATH,
  setDefaultAuthorization,
} from '../fetchTool';
import { tellFormerSignOuts, tellSignOut } from './signOuts';
import type {
  AuthTokenResult,
  ExtraHeaders,
  SecondFactorNeeded,
  SignInResult,
  SignInValues,
  SignUpValues,
  SocialValues,
} from './types';

/** Where the server's name for this sign-in is kept; it comes along with the next one. */
export const LOGIN_SESSION = 'SessionID';

async function describeDevice() {
  // The three reads run together, and if one rejects, the request that needed them is not sent.
  const [model, brand, session_id] = await Promise.all([
    device.model(),
    device.brand(),
    storage.getItem(LOGIN_SESSION),
  ]);
  // With model `X1`, brand `Acme` and system `android`, `short` is `X1 - Acme` and `long` is
  // `android - X1 - Acme`.
  const short = `${model} - ${brand}`;
  return { short, long: `${device.os} - ${short}`, session_id };
}

const keepSession = ({ session_id }: SignInResult) => {
  // An answer without a name leaves the stored one in place, and a failed write does not fail the
  // sign-in.
  if (session_id) storage.setItem(LOGIN_SESSION, session_id).catch(() => undefined);
};

/** An answer without a token opens no session, whatever its status says. */
function checked(token: unknown): string {
  if (typeof token !== 'string' || !token) throw new Error(t('common.error'));
  return token;
}

/** Tells the platform where to send this person's notifications. Nobody waits for it, and it never fails. */
export async function updateDeviceToken(deviceToken?: string): Promise<unknown> {
  if (!deviceToken) return undefined;
  try {
    // The `await` matters: without it a rejection would pass by this `catch` and reach callers
    // that don't handle it.
    return await fetchTool.post('api/auth/update-device-token', {}, { params: { device_token: deviceToken } });
  } catch {
    return undefined;
  }
}

const countSignUp = () => {
  const shop = device.os === 'android' ? 'Play Store' : 'Apple Store';
  // An empty source falls back to the shop.
  void addEventToGA('Sign up', { action: store.getState().account.signUpFromSource || shop });
};

async function signIn(values: SignInValues, headers: ExtraHeaders = {}): Promise<SignInResult> {
  const { short, long, session_id } = await describeDevice();
  const body = { ...values, login_from: short, session_id, source: long };
  let answer: SignInResult;
  try {
    answer = await fetchTool.post<SignInResult>(SIGN_IN_PATH, body, { headers });
  } catch (failure) {
    const { status, data } = failure as ErrorRecord;
    if (status === HTTP_STATUS_401) throw new Error(t('sign_in.user_password_incorrect'));
    if (status === HTTP_STATUS_403) {
      // This has to come before the `otp` test, or a failed captcha without a code would be taken
      // for a demand for the second factor. A 403 that comes despite a code is rethrown as it is.
      if ((data as { detail?: unknown } | undefined)?.detail === GOOGLE_CAPTCHA_ERROR) throw GOOGLE_CAPTCHA_ERROR;
      if (!headers.otp) throw GOOGLE_AUTH_REQUIRE;
    }
    throw failure;
  }
  // `checked` throws before anything is stored, so an answer without a token leaves authorization,
  // session name and store untouched.
  setDefaultAuthorization(checked(answer?.token));
  keepSession(answer);
  store.dispatch(setLoginType(String(LOGIN_TYPE_EMAIL)));
  store.dispatch(setLastEmailLogin(values.email));
  void updateDeviceToken(store.getState().account.deviceToken);
  return answer;
}

async function authSocial(given: SocialValues, headers: ExtraHeaders = {}): Promise<SignInResult> {
  const { long, session_id } = await describeDevice();
  // `given` is spread first, so when the thrown `values` are sent again with a code, fresh device
  // fields replace the ones they carry.
  const values = { ...given, login_from: long, session_id, source: long, SourceCountry: headers.country };
  let answer: SignInResult;
  try {
    answer = await fetchTool.post<SignInResult>(`${SIGN_IN_PATH}-social`, values, { headers });
  } catch (failure) {
    if ((failure as ErrorRecord).status === HTTP_STATUS_403 && !headers.otp) {
      throw { type: GOOGLE_AUTH_REQUIRE, values } satisfies SecondFactorNeeded;
    }
    throw failure;
  }
  setDefaultAuthorization(checked(answer?.token));
  void updateDeviceToken(store.getState().account.deviceToken);
  keepSession(answer);
  store.dispatch(setLoginType(String(given.social_type)));
  if (headers.is_sign_up) countSignUp();
  return answer;
}

async function signUp(values: SignUpValues, headers: FetchOptions['headers'] = {}): Promise<AuthTokenResult> {
  const { long } = await describeDevice();
  let answer: AuthTokenResult;
  try {
    answer = await fetchTool.post<AuthTokenResult>(
      SIGN_UP_PATH,
      { ...values, login_from: long, Source: long },
      { headers },
    );
  } catch (failure) {
    // A failure without a body gives an empty object here, matches neither code and is rethrown.
    const { Error: refusal } = ((failure as ErrorRecord).data ?? {}) as { Error?: { Code?: number } };
    if (refusal?.Code === GOOGLE_CAPTCHA_ERROR_CODE) throw GOOGLE_CAPTCHA_ERROR_CODE;
    if (refusal?.Code === SIGN_UP_EMAIL_EXISTS) throw new Error(t('sign_up.email_exist'));
    throw failure;
  }
  setDefaultAuthorization(checked(answer?.Token));
  store.dispatch(setLoginType(String(LOGIN_TYPE_EMAIL)));
  store.dispatch(setLastEmailLogin(values.Email));
  void updateDeviceToken(store.getState().account.deviceToken);
  // Must run before the source is cleared on the next line, or the shop would be counted instead
  // of the real source.
  countSignUp();
  store.dispatch(setSignUpFromSource(''));
  return answer;
}

/** Gives the sentence to show, and throws one when it failed. */
async function forgotPassword(values: { email: string }): Promise<string> {
  try {
    await fetchTool.post('api/auth/forgot', values);
  } catch {
    throw t('common.error');
  }
  return t('forgot_password.successfully');
}

/** Ends the session on this phone at once, and then at the server; throws when that could not be told. */
async function signOut(): Promise<void> {
  // Taken before `endSession`, because `tellSignOut` still needs it to name the session at the
  // server.
  const { token } = store.getState().account;
  endSession();
  sharedStorage.set(JSON.stringify(''));
  if (token) await tellSignOut(token);
  storage.removeItem(LOGIN_SESSION).catch(() => undefined);
}

/** A new pair of tokens for the stored refresh token; it is stored at once. */
async function getRefreshToken(refreshToken = '', captchaToken?: string): Promise<AuthTokenResult> {
  const { short, session_id } = await describeDevice();
  // Read before the request, so that `renewed` gets the token being replaced together with its
  // successor.
  const before = store.getState().account;
  const headers = {
    [HEADER_X_CAPTCHA_V3]: captchaToken,
    platform: device.os,
    refreshToken: refreshToken || before.refreshToken,
  };
  const answer = await fetchTool.post<AuthTokenResult>(
    'api/auth/refresh-token',
    { login_form: short, session_id },
    { headers },
  );
  renewed(before.token, checked(answer?.Token));
  store.dispatch(setAccessToken(answer.Token, answer.Expired));
  store.dispatch(setRefreshToken(answer.RefreshToken, answer.RefreshExpired));
  return answer;
}

export const authentication = {
  signIn,
  authSocial,
  signUp,
  forgotPassword,
  updateDeviceToken,
  signOut,
  tellFormerSignOuts,
  getRefreshToken,
};
