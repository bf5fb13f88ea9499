import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { codeAt } from '../../../../backend/areas/authenticator';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { AuthServices, type ExtraHeaders, fetchTool } from '../../../api';
import { toast } from '../../../api/forTests';
import { getCurrentRoute, navigate, resetTo } from '../../../navigation';
import { openApp, openScreens, shows } from '../../../navigation/forTests';
import {
  ActionTypesEnum,
  deleteToast,
  setAvailableWithdraw,
  setBiometryType,
  setEnabledBiometry,
  setLastUserID,
  signOut,
  store,
  storeReady,
  updateReduxAction,
} from '../../../store';

const backend = backendForTests();
const posts = () => post.mock.calls.filter(([url]) => url.endsWith('app-authenticate')).length;
const post = jest.spyOn(fetchTool, 'post');

async function enter(email: string, password = 'Savings2027!') {
  await fireEvent.changeText(await screen.findByTestId('loginEmail'), email);
  await fireEvent.changeText(screen.getByTestId('loginPassword'), password);
  await fireEvent.press(screen.getByTestId('loginButton'));
}

beforeEach(async () => {
  await storeReady;
  store.dispatch(signOut());
  store.dispatch(deleteToast(toast()?.timestamp));
  await openApp();
  await shows('[SIGN_IN]');
  store.dispatch(setBiometryType(''));
  post.mockClear();
});

test('the right password opens the account, however often its button is pressed', async () => {
  await enter('ada@example.com');
  await fireEvent.press(screen.getByTestId('loginButton'));
  await fireEvent(screen.getByTestId('loginPassword'), 'submitEditing');
  await shows('[MAIN]');
  expect(posts()).toBe(1);
  expect(store.getState().account).toMatchObject({ userProfile: { ID: 1001 }, lastUserID: 1001 });
});

test.each([
  ['a wrong password', 'savings', undefined, 'Please make sure your email & password are correct.'],
  ['a server in trouble', undefined, { kind: 'refuse', status: 500 }, 'common.error'],
  ['no connection', undefined, { kind: 'drop' }, 'common.error'],
] as const)('%s is told, and the form stays as it is', async (_case, password, fault, sentence) => {
  if (fault) backend.world.faults.add({ path: 'app-authenticate', ...fault });
  await enter('ada@example.com', password);
  await waitFor(() => expect(toast()?.message).toBe(sentence));
  expect(screen.getByTestId('loginEmail').props.value).toBe('ada@example.com');
  expect(store.getState().account.token).toBeFalsy();
  await enter('ada@example.com');
  await shows('[MAIN]');
});

test('a captcha that refuses everybody is asked six times, and five times after that', async () => {
  const body = { detail: 'invalid_recaptcha' };
  backend.world.faults.add({ path: 'app-authenticate', kind: 'refuse', status: 403, body, times: 50 });
  for (const count of [6, 11]) {
    await enter('ada@example.com');
    await waitFor(() => expect(toast()?.message).toBe('common.error'));
    expect(posts()).toBe(count);
    await act(() => store.dispatch(deleteToast(toast()?.timestamp)));
  }
});

test('an account with an authenticator opens with its code alone', async () => {
  await enter('safe@example.com');
  await shows('[SIGN_IN,GOOGLE_AUTHENTICATION]');
  const { onSubmit } = getCurrentRoute()!.params as { onSubmit(otp: string, token?: string): Promise<void> };
  const key = authenticatorsOf(backend.world).get(1005)!;
  const code = (ahead: number) => codeAt(key, Date.now() + ahead);

  await expect(onSubmit(code(-300_000))).rejects.toMatchObject({ status: 403 });
  expect(store.getState().account.token).toBeFalsy();
  expect(toast()).toBeUndefined();

  await act(() => onSubmit(code(0)));
  await shows('[MAIN]');
});

test.each([
  ['the same customer', 1001, true],
  ['another customer', 1002, false],
])('over the lock of %s the password leaves what was theirs: %s', async (_who, lastUserID, isKept) => {
  store.dispatch(setEnabledBiometry(true));
  store.dispatch(setLastUserID(lastUserID));
  store.dispatch(setAvailableWithdraw(7));
  store.dispatch({ type: ActionTypesEnum.SET_WALLETS, payload: ['savings'] });
  store.dispatch(updateReduxAction('1002|recentEmojis', ['tea'], ActionTypesEnum.SET_LOTTERY));
  await act(() => resetTo([{ name: 'LOCK_SCREEN' }, { name: 'SIGN_IN' }]));
  await enter('ada@example.com');
  await shows('[MAIN]');
  const { account, budgeting, lottery } = store.getState();
  expect({
    sensor: account.enabledBiometry,
    balance: account.availableWithdraw === 7,
    wallets: budgeting.wallets !== undefined,
    // Under their own number, too.
    own: lottery['1002|recentEmojis'] !== undefined,
  }).toEqual({ sensor: isKept, balance: isKept, wallets: isKept, own: isKept });
});

test('while nobody knows whose account it is, nothing opens; another try may', async () => {
  const account = { social_access_token: 'facebook:ada@example.com', social_type: 0 };
  const facebook = jest.spyOn(AuthServices, 'authFacebook');
  facebook.mockImplementationOnce((headers?: ExtraHeaders) => AuthServices.authSocial(account, headers));
  await act(() => resetTo([{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }]));
  await act(() => navigate('SIGN_IN'));
  const button = await screen.findByRole('button', { name: 'Facebook' });
  backend.world.faults.add({ path: 'auth/profile', kind: 'refuse', status: 500, times: 2 });
  await fireEvent.press(button);
  const tryAgain = async () => fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await tryAgain();
  expect(openScreens()).toBe('[MAIN,LOCK_SCREEN,SIGN_IN]');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull());
  await tryAgain();
  await shows('[MAIN]');
});

test('who gives up before their account could be loaded is signed out, and nobody else’s screens lie below', async () => {
  await act(() => resetTo([{ name: 'MAIN' }, { name: 'LOCK_SCREEN' }]));
  await act(() => navigate('SIGN_IN'));
  backend.world.faults.add({ path: 'auth/profile', kind: 'refuse', status: 500 });
  await enter('ada@example.com');
  await fireEvent.press(await screen.findByRole('button', { name: 'Cancel' }));
  await shows('[SIGN_IN]');
  expect(store.getState().account).toMatchObject({ token: '', enabledBiometry: false });
});
