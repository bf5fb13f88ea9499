/*
 * Runs the request client against a test backend, whose faults hold, refuse, drop or delay the
 * next request on a path. Each test begins signed in as the default customer and with `seen`
 * empty; a proxy around `faults.take` fills that list with the paths the backend is asked for. The
 * tests then compare what the caller gets with what the store holds afterwards: token, cached
 * answers and the last error record.
 */
import { backendForTests } from '../../backend/forTests';
import { setAccessToken, setInfoLocation, store, storeReady, updateReduxAction } from '../store';
import { fetchTool, fetchToolWithRedux } from '.';
import { answered } from './forTests';

const backend = backendForTests();
const account = () => store.getState().account;
const seen: string[] = [];

/**
 * Works while somebody is signed in, too: the client sends no token to this path. The new token
 * then replaces the old one in the store, which is how the tests change sessions in the middle of
 * a request.
 */
async function signIn(email = 'ada@example.com') {
  const credentials = { email, password: 'Savings2027!' };
  const { token } = await fetchTool.post<{ token: string }>('sdk-api/account/app-authenticate', credentials);
  store.dispatch(setAccessToken(token, ''));
  return token;
}

beforeAll(async () => {
  await storeReady;
  // `take` still runs on its own `faults` object, so the faults work as before.
  backend.world.faults.take = new Proxy(backend.world.faults.take, {
    apply(take, faults, [method, path]) {
      seen.push(path);
      return Reflect.apply(take, faults, [method, path]);
    },
  });
});

beforeEach(async () => {
  await signIn();
  // Emptied after the sign-in, so that only the test's own requests are compared.
  seen.length = 0;
});

test('a short path is completed, and its answer arrives unwrapped and is kept under its key', async () => {
  const profile = await fetchToolWithRedux({ url: 'auth/profile', reduxType: 'userProfile' });
  expect(profile).toMatchObject({ ID: 1001, Email: 'ada@example.com' });
  // `toBe` asks for the very same object: the caller and the store share one answer.
  expect(store.getState().reducer.userProfile).toBe(profile);
});

test('an answer that was asked for the former customer is not kept for the next one', async () => {
  // A value that is there beforehand shows an overwrite, which an empty place would not.
  store.dispatch(updateReduxAction('userInternal', { internal_user: true }));
  const answer = backend.world.faults.add({ path: 'profile', kind: 'hold' });
  // Not awaited: once another customer is in, this promise never settles, and the test would hang.
  void fetchToolWithRedux({ url: 'auth/profile', reduxType: 'userInternal' });
  await signIn('grace@example.com');
  await answered(answer);
  expect(store.getState().reducer.userInternal).toEqual({ internal_user: true });
});

test('a lost session signs out; a late answer to an older one does not', async () => {
  const answer = backend.world.faults.add({ path: 'profile', kind: 'hold' });
  backend.world.sessions.clear();
  const told = jest.fn();
  fetchTool.get('auth/profile').then(told, told);
  const token = await signIn();
  await answered(answer);
  expect(account().token).toBe(token);
  // Nor does who asked go on with it, over whatever is open now.
  expect(told).not.toHaveBeenCalled();

  backend.world.sessions.clear();
  // A lost session rejects with the server's own body, not with an `ErrorRecord`.
  await expect(fetchTool.get('auth/profile')).rejects.toMatchObject({ Error: { Code: -1006 } });
  expect(account().token).toBe('');
});

test('an outside service that refuses its key signs nobody out, and never sees ours', async () => {
  const { token } = account();
  store.dispatch(setInfoLocation({ ip_address: '192.0.2.7' }));
  // The same server under another host name: the address no longer begins with the platform's, so
  // the client treats it as foreign.
  const outside = backend.url.replace('localhost', '127.0.0.1');
  backend.world.faults.add({ path: 'lookup', kind: 'refuse', status: 401 });
  await expect(fetchTool.get(`${outside}lookup`)).rejects.toMatchObject({ status: 401 });
  expect(account().token).toBe(token);
  // The same path answers only those who show a token.
  await expect(fetchTool.get(`${outside}api/auth/profile`)).rejects.toMatchObject({ status: 401 });
  // What only names an address goes to the platform all the same.
  await expect(fetchTool.get(`api/auth/profile?from=${outside}`)).resolves.toMatchObject({ ID: 1001 });
});

test('the blog is read as by anybody, and what it refuses signs nobody out', async () => {
  const { token } = account();
  // The spy still lets the real `fetch` run; it only records the headers.
  const asked = jest.spyOn(globalThis, 'fetch');
  backend.world.faults.add({ path: 'blog/', kind: 'refuse', status: 401 });
  await expect(fetchTool.get(`${backend.url}blog/wp-json/wp/v2/posts`)).rejects.toMatchObject({ status: 401 });
  expect(new Headers(asked.mock.calls[0]?.[1]?.headers).has('authorization')).toBe(false);
  expect(account().token).toBe(token);
  asked.mockRestore();
});

test('an unavailable group is asked once more, and its answer used', async () => {
  backend.world.faults.add({ path: 'profile', kind: 'refuse', status: 503 });
  await expect(fetchTool.get('auth/profile')).resolves.toMatchObject({ ID: 1001 });
  expect(seen).toEqual(['/api/auth/profile', '/api/auth/profile']);

  backend.world.faults.add({ path: 'profile', kind: 'refuse', status: 503, times: 3 });
  await expect(fetchTool.get('auth/profile')).rejects.toMatchObject({ status: 503 });
  // Three faults less two requests leave one, which proves that no third request was made.
  expect(backend.world.faults.take('GET', 'profile')).toBeDefined();
});

test.each([
  ['refused', { kind: 'refuse', status: 400, body: { message: 'no' } }, { status: 400, data: { message: 'no' } }],
  ['without an answer', { kind: 'drop' }, { status: undefined, data: undefined }],
  ['whose answer takes too long', { kind: 'delay', delay: 300 }, { status: undefined, data: undefined }],
] as const)('a request %s fails with one record, kept for the report', async (_case, fault, record) => {
  backend.world.faults.add({ path: 'profile', ...fault });
  // Shorter than the 300 ms delay of the last case, which therefore ends like a dropped
  // connection: no status and no data.
  const timeout = 200;
  await expect(fetchTool.get('auth/profile', { timeout })).rejects.toMatchObject({
    url: 'api/auth/profile',
    ...record,
  });
  expect(store.getState().reducer.requestErrorInfo).toMatchObject({ url: 'api/auth/profile', ...record });
});
