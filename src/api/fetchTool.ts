import axios, { AxiosError, AxiosHeaders, type AxiosRequestConfig, type InternalAxiosRequestConfig } from 'axios';
import { isLocked, resetNavigationUnAuth } from '../navigation/navigationRef';
import { device } from '../platform/device';
import { settings } from '../settings';
import { setAccessToken, signOut, store, updateReduxAction } from '../store';
import { VERSION_APP, VERSION_APP_BUILD } from '../tables';
import { type ErrorRecord, Utils } from '../utils';
import { thisSession } from './auth/session';
import { HEADER_AUTHORIZATION, HTTP_STATUS_401, HTTP_STATUS_503 } from './codes';

export type FetchOptions = Pick<
  AxiosRequestConfig,
  'params' | 'headers' | 'data' | 'timeout' | 'signal' | 'responseType'
>;
export type FetchRequest = FetchOptions & Pick<AxiosRequestConfig, 'url' | 'method'>;

type Sent = InternalAxiosRequestConfig & { sentToken?: string };

export const SIGN_IN_PATH = 'sdk-api/account/app-authenticate';
export const SIGN_UP_PATH = 'api/auth/mobile-register';
/** Where the token is neither sent nor judged. An empty setting would be contained in every address. */
const withoutToken = [SIGN_IN_PATH, SIGN_UP_PATH, ...settings.BLOG_URLS].filter(Boolean);

const isAbsolute = (url: string) => /^https?:\/\//i.test(url);
const isForBackend = (url: string) => !isAbsolute(url) || url.startsWith(settings.DOMAIN_URL);
const needsNoToken = (url: string) => withoutToken.some((part) => url.includes(part));
const isForeignService = (url: string) =>
  [settings.PUSH_REST_HOST, settings.EXCHANGE_REST_HOST].some((host) => host && url.includes(host));

/** How long an answer may take, in milliseconds: a lost connection says nothing by itself. */
const patience = 60_000;
export const uploadPatience = 10 * patience;

let defaultAuthorization = '';
/** The token of a session that the store does not hold yet, or nothing. It has done its work once the store does. */
export const setDefaultAuthorization = (token: string | null) => {
  defaultAuthorization = token ? Utils.getTokenHeader(token) : '';
};

/** Ends the session on this phone. */
export function endSession() {
  setDefaultAuthorization(null);
  store.dispatch(signOut());
}

const client = axios.create({ baseURL: settings.DOMAIN_URL });
client.defaults.headers.common = { Accept: 'application/json' };

client.interceptors.request.use((request) => {
  const sent = request as Sent;
  const headers = sent.headers;
  sent.url ??= '';
  if (sent.data !== undefined && !headers.has('Content-Type')) {
    const isForm = sent.data instanceof FormData;
    headers.set('Content-Type', isForm ? 'multipart/form-data' : 'application/json;charset=UTF-8');
  }
  if (isForeignService(sent.url)) return sent;

  const namesAddress = /https?:\/\/./i.test(sent.url);
  if (!namesAddress && !sent.url.split('/')[0]?.includes('api')) sent.url = `api/${sent.url}`;

  const { infoLocation, token } = store.getState().account;
  if (isForBackend(sent.url)) {
    sent.sentToken = token;
    if (token) setDefaultAuthorization(null);
    const refreshToken = headers.get('refreshToken');
    const authorization =
      (refreshToken && Utils.getTokenHeader(String(refreshToken))) ||
      (token && Utils.getTokenHeader(token)) ||
      defaultAuthorization;
    if (authorization) headers.set(HEADER_AUTHORIZATION, authorization);
    if (needsNoToken(sent.url)) headers.delete(HEADER_AUTHORIZATION);
    if (settings.API_KEY && !headers.has('x-api-key')) headers.set('x-api-key', settings.API_KEY);
    if (settings.COOKIE && !headers.has('x-app-k')) headers.set('x-app-k', settings.COOKIE);
  }
  if (infoLocation?.ip_address) headers.set('IP', infoLocation.ip_address);
  if (infoLocation?.country_code) headers.set('country', infoLocation.country_code);
  if (!headers.has('platform')) headers.set('platform', device.os);
  headers.set('x-app-version', `${VERSION_APP}_${VERSION_APP_BUILD}`);
  return sent;
});

/** The payload alone, or the whole body of a paged list. */
function unwrap(body: unknown): unknown {
  if (typeof body !== 'object' || body === null) return body;
  const { Result, Count } = body as { Result?: unknown; Count?: unknown };
  return Result === undefined || Result === null || Count ? body : Result;
}

function fail(error: unknown, url: string | undefined): never {
  const response = error instanceof AxiosError ? error.response : undefined;
  const record: ErrorRecord = {
    url,
    data: response?.data,
    status: response?.status,
    statusMessage: response?.statusText,
  };
  store.dispatch(updateReduxAction('requestErrorInfo', record));
  throw record;
}

function onUnauthorized(error: AxiosError): never {
  const { sentToken } = error.config as Sent;
  const { token, enabledBiometry } = store.getState().account;
  if (token && token !== sentToken) {
    // A late answer to an older session's request says nothing about the session that is open now.
  } else if (token && enabledBiometry && isLocked()) {
    // Its owner can still renew it: unlocking does that for a token that holds nobody knows how long.
    store.dispatch(setAccessToken(token, ''));
  } else {
    endSession();
    resetNavigationUnAuth();
  }
  throw error.response?.data;
}

const ends = (status: number | undefined, url: string) =>
  status === HTTP_STATUS_401 && isForBackend(url) && !needsNoToken(url);

/** Once more through the "sdk-api/" group: the same method, body and headers, and never a third time. */
async function sendAgain(sent: Sent): Promise<unknown> {
  const url = sent.url ?? '';
  const again = isAbsolute(url) || url.split('/')[0]?.includes('sdk-api') ? url : `sdk-api/${url}`;
  try {
    const answer = await axios.request({
      baseURL: sent.baseURL,
      url: again,
      method: sent.method,
      params: sent.params,
      data: sent.data,
      headers: AxiosHeaders.from(sent.headers),
      responseType: sent.responseType,
      timeout: sent.timeout,
      signal: sent.signal,
    });
    return unwrap(answer.data);
  } catch (error) {
    if (error instanceof AxiosError && ends(error.response?.status, url)) {
      error.config = sent;
      return onUnauthorized(error);
    }
    return fail(error, again);
  }
}

async function send<Answer>(request: FetchRequest): Promise<Answer> {
  try {
    const timeout = request.data instanceof FormData ? uploadPatience : patience;
    return unwrap((await client.request({ timeout, ...request })).data) as Answer;
  } catch (error) {
    if (!(error instanceof AxiosError) || !error.config) return fail(error, request.url);
    const url = error.config.url ?? '';
    if (ends(error.response?.status, url)) return onUnauthorized(error);
    if (error.response?.status === HTTP_STATUS_503) return (await sendAgain(error.config as Sent)) as Answer;
    return fail(error, url);
  }
}

/** The one way to reach the platform. It yields the unwrapped answer, or fails with an `ErrorRecord`. */
export const fetchTool = Object.assign(
  <Answer = unknown>(request: string | FetchRequest, options: FetchRequest = {}): Promise<Answer> =>
    send(typeof request === 'string' ? { ...options, url: request } : request),
  {
    get: <Answer = unknown>(url: string, options?: FetchOptions) => send<Answer>({ ...options, url, method: 'GET' }),
    post: <Answer = unknown>(url: string, data?: unknown, options?: FetchOptions) =>
      send<Answer>({ ...options, url, data, method: 'POST' }),
    put: <Answer = unknown>(url: string, data?: unknown, options?: FetchOptions) =>
      send<Answer>({ ...options, url, data, method: 'PUT' }),
    delete: <Answer = unknown>(url: string, options?: FetchOptions) =>
      send<Answer>({ ...options, url, method: 'DELETE' }),
  },
);

/**
 * The same request, whose answer also lands in the store under `reduxType`: not when it was asked for one customer and
 * arrives when another has signed in.
 */
export async function fetchToolWithRedux<Answer = unknown>({
  reduxType,
  type,
  ...request
}: FetchRequest & { reduxType?: string; type?: string }): Promise<Answer> {
  const isOpen = !store.getState().account.token;
  const isSame = thisSession();
  const answer = await send<Answer>(request);
  if (reduxType && (isOpen || isSame())) {
    const { Result, result } = (answer ?? {}) as { Result?: unknown; result?: unknown };
    store.dispatch(updateReduxAction(reduxType, Result || result || answer, type));
  }
  return answer;
}
