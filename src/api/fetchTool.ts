import { isLocked, resetNavigationUnAuth, untilOpen } from '../navigation/navigationRef';
import { device } from '../platform/device';
import { settings } from '../settings';
import { type CacheKey, setAccessToken, setToast, signOut, store, updateReduxAction } from '../store';
import { VERSION_APP, VERSION_APP_BUILD } from '../tables';
import { type ErrorRecord, Utils } from '../utils';
import { noAnswer } from '../utils/noAnswer';
import { thisCustomer, thisSession } from './auth/session';
import { HEADER_AUTHORIZATION, HTTP_STATUS_401, HTTP_STATUS_503 } from './codes';
import { type HttpAnswer, type HttpRequest, http } from './http';

export interface FetchOptions extends Partial<Pick<HttpRequest, 'params' | 'data' | 'timeout' | 'signal'>> {
  /** One without a value is not sent. */
  headers?: Record<string, unknown>;
}
export interface FetchRequest extends FetchOptions {
  url?: string;
  method?: string;
}

interface Sent extends HttpRequest {
  sentToken?: string;
}

export const SIGN_IN_PATH = 'sdk-api/account/app-authenticate';
export const SIGN_UP_PATH = 'api/auth/mobile-register';
/** Where the token is neither sent nor judged. An empty setting would be contained in every address. */
const withoutToken = [SIGN_IN_PATH, SIGN_UP_PATH, `${settings.DOMAIN_URL}blog/`, ...settings.BLOG_URLS].filter(Boolean);

const isAbsolute = (url: string) => /^https?:\/\//i.test(url);
const isForBackend = (url: string) => !isAbsolute(url) || url.startsWith(settings.DOMAIN_URL);
const needsNoToken = (url: string) => withoutToken.some((part) => url.includes(part));
/** They learn nothing of who asks, and a browser may not show them headers that they don't expect. */
const isForeignService = (url: string) =>
  [settings.PUSH_REST_HOST, settings.EXCHANGE_REST_HOST].some((host) => host && url.includes(host)) ||
  (!isForBackend(url) && settings.BLOG_URLS.some((blog) => url.startsWith(blog)));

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

/** Completes a short path, and shows the server who asks. */
function prepare({ url = '', headers: given = {}, ...request }: FetchRequest): Sent {
  const headers = new Headers({ Accept: 'application/json' });
  for (const [name, value] of Object.entries(given)) {
    if (value !== undefined && value !== null) headers.set(name, String(value));
  }
  const isForm = request.data instanceof FormData;
  // The network names a form's type itself: it holds the mark that stands between the parts.
  if (isForm) headers.delete('Content-Type');
  else if (request.data !== undefined && !headers.has('Content-Type'))
    headers.set('Content-Type', 'application/json;charset=UTF-8');
  const sent: Sent = { timeout: isForm ? uploadPatience : patience, ...request, url, headers };
  if (isForeignService(url)) return sent;

  const namesAddress = /https?:\/\/./i.test(url);
  if (!namesAddress && !url.split('/')[0]?.includes('api')) sent.url = `api/${url}`;

  const { infoLocation, token } = store.getState().account;
  if (isForBackend(sent.url)) {
    // A request can be made in the name of a session that is over: it says nothing about the one of now.
    const given = headers.get(HEADER_AUTHORIZATION);
    sent.sentToken = given ? undefined : token;
    if (token) setDefaultAuthorization(null);
    const refreshToken = headers.get('refreshToken');
    const authorization =
      given ||
      (refreshToken && Utils.getTokenHeader(refreshToken)) ||
      (token && Utils.getTokenHeader(token)) ||
      defaultAuthorization;
    if (authorization) headers.set(HEADER_AUTHORIZATION, String(authorization));
    if (needsNoToken(sent.url)) headers.delete(HEADER_AUTHORIZATION);
    if (settings.API_KEY && !headers.has('x-api-key')) headers.set('x-api-key', settings.API_KEY);
    if (settings.COOKIE && !headers.has('x-app-k')) headers.set('x-app-k', settings.COOKIE);
  }
  if (infoLocation?.ip_address) headers.set('IP', infoLocation.ip_address);
  if (infoLocation?.country_code) headers.set('country', infoLocation.country_code);
  if (!headers.has('platform')) headers.set('platform', device.os);
  headers.set('x-app-version', `${VERSION_APP}_${VERSION_APP_BUILD}`);
  return sent;
}

/** The payload alone, or the whole body of a paged list. */
function unwrap(body: unknown): unknown {
  if (typeof body !== 'object' || body === null) return body;
  const { Result, Count } = body as { Result?: unknown; Count?: unknown };
  return Result === undefined || Result === null || Count ? body : Result;
}

/** What can't go on. A report of it names the address. */
export function fail(url?: string, answer?: Partial<HttpAnswer>): never {
  const record: ErrorRecord = {
    url,
    data: answer?.data,
    status: answer?.status,
    statusMessage: answer?.statusText,
  };
  store.dispatch(updateReduxAction('requestErrorInfo', record));
  throw record;
}

function onUnauthorized({ sentToken }: Sent, answer: HttpAnswer): never {
  const { token, enabledBiometry } = store.getState().account;
  if (token && token !== sentToken) {
    // A late answer to an older session's request says nothing about the session that is open now.
  } else if (token && enabledBiometry && isLocked()) {
    // Its owner can still renew it: unlocking does that for a token that holds nobody knows how long.
    store.dispatch(setAccessToken(token, ''));
  } else {
    endSession();
    resetNavigationUnAuth();
    // Whoever was in the middle of something learns why it is gone.
    if (token) setToast({ message: 'sign_in.session_ended', no_send_report: true, isPublic: true });
  }
  throw answer.data;
}

const ends = (status: number, url: string) => status === HTTP_STATUS_401 && isForBackend(url) && !needsNoToken(url);

const isDone = ({ status }: HttpAnswer) => status >= 200 && status < 300;
const ask = (sent: Sent) =>
  http({ ...sent, url: isAbsolute(sent.url) ? sent.url : settings.DOMAIN_URL + sent.url.replace(/^\/+/, '') }).catch(
    () => undefined,
  );

/**
 * Lets nothing go on that somebody began in a session which is over, once there is another: neither its answer nor its
 * failure is for the customer of now. The same one, back again, still learns what became of an order.
 */
function forAsker({ url, sentToken }: Sent) {
  const isSame = thisSession();
  const isTheirs = thisCustomer();
  return async (answer: HttpAnswer | undefined) => {
    const isOver = sentToken && !needsNoToken(url) && !isSame() && store.getState().account.token;
    if (!isOver) return;
    const isRefused = answer !== undefined && ends(answer.status, url);
    // Who they are is known once they are in.
    if (!isRefused) await untilOpen();
    if (isRefused || !isTheirs()) await noAnswer();
  };
}

async function send<Answer>(request: FetchRequest): Promise<Answer> {
  const sent = prepare(request);
  const asker = forAsker(sent);
  let { url } = sent;
  let answer = await ask(sent);
  if (answer?.status === HTTP_STATUS_503) {
    // Once more through the "sdk-api/" group: the same method, body and headers, and never a third time.
    if (!isAbsolute(url) && !url.split('/')[0]?.includes('sdk-api')) url = `sdk-api/${url}`;
    answer = await ask({ ...sent, url });
  }
  await asker(answer);
  if (answer && isDone(answer)) return unwrap(answer.data) as Answer;
  if (answer && ends(answer.status, sent.url)) return onUnauthorized(sent, answer);
  return fail(url, answer);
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
}: FetchRequest & { reduxType?: CacheKey; type?: string }): Promise<Answer> {
  const isOpen = !store.getState().account.token;
  const isSame = thisSession();
  const answer = await send<Answer>(request);
  if (reduxType && (isOpen || isSame())) {
    const { Result, result } = (answer ?? {}) as { Result?: unknown; result?: unknown };
    store.dispatch(updateReduxAction(reduxType, (Result || result || answer) as never, type));
  }
  return answer;
}
