/*
 * Runs the sign-in, refresh, sign-out and account loads against a test backend, and checks what
 * reaches the store, the storage and the platform. Faults added to `backend.world` refuse, hold,
 * drop or lose answers, which lets a test choose the order in which things happen. Each test
 * begins signed out, and most call `enter` first, because signing in alone does not store the
 * tokens.
 */
import { backendForTests } from '../../../backend/forTests';
import { storage } from '../../platform/storage';
import {
  setAccessToken,
  setDeviceToken,
  setRefreshToken,
  setUserProfile,
  signOut,
  store,
  storeReady,
  updateReduxAction,
} from '../../store';
import { AuthServices, fetchTool, LOGIN_SESSION } from '..';
import { answered } from '../forTests';
import { tellSignOut } from './signOuts';

const backend = backendForTests();
const ada = { email: 'ada@example.com', password: 'Savings2027!' };
const grace = { ...ada, email: 'grace@example.com' };
const account = () => store.getState().account;

/** As the sign-in screen does it. */
async function enter(person = ada) {
  // `signIn` only returns the tokens. Until both are dispatched, the store has no session for the
  // loads that follow.
  const answer = await AuthServices.signIn(person);
  store.dispatch(setAccessToken(answer.token, answer.expiration));
  store.dispatch(setRefreshToken(answer.refresh_token, answer.refresh_expiration));
  return answer;
}

beforeEach(async () => {
  await storeReady;
  store.dispatch(signOut());
});

test('a sign-in remembers the person, and tells where their notifications go before it is stored', async () => {
  store.dispatch(setDeviceToken('phone-1'));
  const post = jest.spyOn(fetchTool, 'post');
  const { session_id } = await AuthServices.signIn(grace);
  // The token is still empty here, although the login type and address are already remembered.
  expect(account()).toMatchObject({ loginType: '2', lastEmailLogin: 'grace@example.com', token: '' });
  // `signIn` does not wait for its last post, so the test does; otherwise the device token might
  // not have arrived when it is looked up.
  await post.mock.results.at(-1)?.value;
  expect(backend.world.customerByEmail(grace.email)?.profile.DeviceToken).toBe('phone-1');

  await AuthServices.signIn(ada);
  // Other posts, such as the one for the device token, are left out. The second sign-in must send
  // the session id that the first one returned, even though the person is another.
  const bodies = post.mock.calls.filter(([url]) => url.endsWith('app-authenticate')).map(([, body]) => body);
  expect(bodies).toMatchObject([
    { session_id: null },
    { session_id, login_from: expect.stringMatching(/^[^-]+ - [^-]+$/) },
  ]);
  post.mockRestore();
});

const code = (Code: number) => ({ Error: { Code, Message: 'no' } });

// Status 403 alone decides nothing: the body and the code in the headers tell a refused captcha, a
// missing second factor and a wrong one apart. Two of these reject with a bare text, the others
// with an object.
test.each([
  ['a wrong password', 401, {}, {}, expect.objectContaining({ message: expect.stringContaining('make sure') })],
  ['a refused captcha', 403, { detail: 'invalid_recaptcha' }, { otp: '123456' }, 'invalid_recaptcha'],
  ['a second factor', 403, undefined, {}, 'GOOGLE_AUTH_REQUIRE'],
  ['a wrong second factor', 403, code(-1045), { otp: '1' }, expect.objectContaining({ status: 403 })],
  ['an answer without a token', 200, {}, {}, expect.objectContaining({ message: expect.stringContaining('wrong') })],
])('a sign-in that meets %s fails with what its screen needs', async (_case, status, body, headers, failure) => {
  backend.world.faults.add({ path: 'app-authenticate', kind: 'refuse', status, body });
  await expect(AuthServices.signIn(ada, headers)).rejects.toEqual(failure);
});

// The captcha case rejects with the bare number, a known address with a message to show, and other
// codes with the error as it came.
test.each([
  ['a refused captcha', code(-1076), -1076],
  ['a known address', code(-1005), expect.objectContaining({ message: expect.stringContaining('already exists') })],
  ['anything else', code(-9000), expect.objectContaining({ status: 400 })],
])('a sign-up that meets %s fails with what its screen needs', async (_case, body, failure) => {
  backend.world.faults.add({ path: 'mobile-register', kind: 'refuse', body });
  const values = { Email: 'a@b.c', Password: 'x', ConfirmPassword: 'x' };
  await expect(AuthServices.signUp(values)).rejects.toEqual(failure);
});

test('a social sign-in that wants a second factor can be repeated with the code', async () => {
  const values = { social_access_token: 'google:ada@example.com', social_type: 1 };
  backend.world.faults.add({ path: 'authenticate-social', kind: 'refuse', status: 403 });
  const failure = await AuthServices.authSocial(values).catch((reason) => reason);
  expect(failure).toMatchObject({ type: 'GOOGLE_AUTH_REQUIRE', values });
  // The failure carries the values of the first attempt, so the repeat needs nothing but the code.
  await expect(AuthServices.authSocial(failure.values, { otp: '123456' })).resolves.toMatchObject({
    token: expect.any(String),
  });
  expect(account().loginType).toBe('1');
});

test('what was asked for one customer never becomes the next one’s', async () => {
  await enter(ada);
  // The path also matches `auth/profile-interest`, so the two holds are used up by the first
  // customer's two loads and the second customer's go through.
  const answers = backend.world.faults.add({ path: 'auth/profile', kind: 'hold', times: 2 });
  const told = jest.fn();
  // `told` stands for success and failure alike: a load whose customer has left must do neither,
  // and stays pending.
  for (const load of [AuthServices.getUserProfile, AuthServices.getProfileInterest]) load().then(told, told);
  await enter(grace);
  const balance = await AuthServices.getProfileInterest();
  await AuthServices.getUserProfile();
  await answered(answers);
  expect(told).not.toHaveBeenCalled();
  expect(account().userProfile).toMatchObject({ Email: grace.email });
  expect(store.getState().reducer).toMatchObject({ userProfile: { Email: grace.email }, profileInterest: balance });
});

test('a question about the profile that was overtaken changes nothing any more', async () => {
  await enter();
  const { profile } = backend.world.customerByEmail(ada.email)!;
  const answer = backend.world.faults.add({ path: 'auth/profile', kind: 'hold' });
  const late = AuthServices.getUserProfile();
  // This second question is answered first, which makes the held one the older of the two.
  await AuthServices.getUserProfile();
  // The record now differs from what is stored. Had the late answer been taken from it, the level
  // would read 1; instead `getUserProfile` returns the stored profile with 6.
  profile.VerifiedLevel = 1;
  answer.letGo();
  expect((await late).VerifiedLevel).toBe(6);
  expect(account().userProfile).toMatchObject({ VerifiedLevel: 6 });
  // The test changed the backend's own record, so it puts the level back.
  profile.VerifiedLevel = 6;
});

test('a refresh keeps the session, also when it is asked for twice or its answer is lost', async () => {
  await enter();
  const answer = backend.world.faults.add({ path: 'auth/profile', kind: 'hold' });
  const late = AuthServices.getUserProfile();
  // The refresh rejects without a status, yet the tokens at hand must still work for the two
  // refreshes that follow at the same time.
  backend.world.faults.add({ path: 'refresh-token', kind: 'lose' });
  await expect(AuthServices.getRefreshToken()).rejects.toMatchObject({ status: undefined });
  await Promise.all([AuthServices.getRefreshToken(), AuthServices.getRefreshToken()]);
  answer.letGo();
  // The profile was asked for before the refresh and still arrives: new tokens do not make it
  // another customer's session.
  await expect(late).resolves.toMatchObject({ Email: ada.email });
  await expect(AuthServices.getProfileInterest()).resolves.toBeTruthy();
});

test('a sign-out ends the session on this phone at once, and at the platform as soon as it can be reached', async () => {
  const { sessions } = backend.world;
  await enter();
  await AuthServices.getUserProfile();
  // Taken now, because signing out empties the store.
  const { token = '' } = account();
  backend.world.faults.add({ path: 'logout', kind: 'drop' });
  // Not awaited: the next line shows that the store is cleared before the platform has answered.
  const leaving = AuthServices.signOut();
  expect(account()).toMatchObject({ token: '', refreshToken: '', userProfile: '' });
  await expect(leaving).rejects.toMatchObject({ url: 'api/auth/logout' });
  // The request was dropped, so the platform still has the session, and the storage keeps what is
  // needed to end it later.
  expect(sessions.has(token)).toBe(true);
  expect(await storage.getItem(LOGIN_SESSION)).toEqual(expect.any(String));
  // Nothing goes out in the former customer's name.
  await expect(fetchTool.get('auth/profile')).rejects.toMatchObject({ Error: { Code: -1006 } });

  // The next start, by when somebody else has signed in.
  await enter(grace);
  // Only the former session may end; the one that has been opened since must survive.
  await AuthServices.tellFormerSignOuts();
  expect([sessions.has(token), sessions.has(account().token ?? '')]).toEqual([false, true]);
  // Known already: that is no news about the session of now.
  await tellSignOut(token).catch(() => undefined);
  expect(account().token).not.toBe('');
  await AuthServices.signOut();
  expect(await storage.getItem(LOGIN_SESSION)).toBeNull();
});

describe('a load that fails', () => {
  const noBody = { Result: null };
  beforeEach(async () => {
    await enter();
    // Recognisable values, so that a failed load which wrote anything would show.
    store.dispatch(setUserProfile({ ID: 1001, Email: 'kept' }));
    store.dispatch(updateReduxAction('membership', { object_type: 'kept' }));
    store.dispatch(updateReduxAction('profileInterest', { BrenmoorBalance: 5 }));
  });

  // The second case is a success by status only: `Result` is null, and `record` refuses an answer
  // that still has that field.
  test.each([
    ['refused', { status: 500 }],
    ['empty', { status: 200, body: noBody }],
  ])('because its answer is %s keeps what was there', async (_case, answer) => {
    const { systemConfig } = account();
    backend.world.faults.add({ path: '/', kind: 'refuse', times: 99, ...answer });
    // These reject with the address that failed, for callers that must know; the quiet ones below
    // give undefined.
    const loud = ['getUserProfile', 'getProfileInterest', 'getMemberShipRedux', 'getAvailableCredit'] as const;
    for (const load of loud) await expect(AuthServices[load]()).rejects.toMatchObject({ url: expect.any(String) });
    const quiet = [
      'getVariableContent',
      'getSystemConfig',
      'getInfoLocation',
      'getReferralPromotion',
      'getMemberShip',
    ] as const;
    for (const load of quiet) await expect(AuthServices[load]()).resolves.toBeUndefined();
    await expect(AuthServices.getAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false })).resolves.toBeUndefined();
    expect(account()).toMatchObject({ userProfile: { Email: 'kept' } });
    // Compared by identity, so even an equal copy in its place would fail.
    expect(account().systemConfig).toBe(systemConfig);
    expect(store.getState().reducer).toMatchObject({
      membership: { object_type: 'kept' },
      profileInterest: { BrenmoorBalance: 5 },
    });
  });
});

test('balance, history and what can be withdrawn tell the same story', async () => {
  await enter();
  const balance = await AuthServices.getProfileInterest();
  const cents = await AuthServices.getAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false });
  const dollars = backend.world.ledger.balance(1001);
  // What came from a bank this week stays.
  expect(cents).toBe((balance.BrenmoorBalance ?? 0) - 50_000);
  // The balance is divided by 100 to meet the ledger's dollars, while `SmallInterestAmount` is
  // added as it stands.
  expect((balance.BrenmoorBalance ?? 0) / 100 + (balance.SmallInterestAmount ?? 0)).toBeCloseTo(dollars.toNumber(), 6);
  // Together with the difference above, this needs a balance of more than 500 dollars.
  expect(cents).toBeGreaterThan(0);
});
