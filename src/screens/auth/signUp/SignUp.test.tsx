import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { AuthServices, type ExtraHeaders } from '../../../api';
import { forgetNotices, toast } from '../../../api/forTests';
import { resetTo } from '../../../navigation';
import { openApp, openScreens, shows } from '../../../navigation/forTests';
import { deleteAlert, setBiometryType, signOut, store, storeReady } from '../../../store';

const backend = backendForTests();

async function enter({ email = 'kim@example.com', password = 'Savings2027!', code = '', isAgreed = true }) {
  await fireEvent.changeText(await screen.findByTestId('signupEmail'), email);
  await fireEvent.changeText(screen.getByTestId('signupPassword'), password);
  await fireEvent.changeText(screen.getByTestId('signupReferralCode'), code);
  if (isAgreed) await fireEvent.press(screen.getByTestId('agreeRadio'));
  await fireEvent.press(screen.getByTestId('signupButton'));
}

beforeEach(async () => {
  await storeReady;
  store.dispatch(signOut());
  forgetNotices();
  await openApp();
  await shows('[SIGN_IN]');
  store.dispatch(setBiometryType(''));
  await act(() => resetTo([{ name: 'SIGN_IN' }, { name: 'SIGN_UP' }]));
});

test.each([
  ['unticked terms', { isAgreed: false }, 'sign_up.error_tick_agree'],
  ['a known address', { email: 'ada@example.com' }, 'This email already exists in our system. Please try another.'],
  ['a wrong invitation', { code: 'NOBODY' }, 'Invalid referral code'],
  ['an invitation that can’t be checked', { code: 'ADA88' }, 'common.error'],
])('%s opens no account, and says so', async (what, entered, sentence) => {
  if (what.endsWith('checked')) backend.world.faults.add({ path: 'check-referral', kind: 'drop' });
  const before = backend.world.customers.length;
  await enter(entered);
  await waitFor(() => expect(toast()?.message).toBe(sentence));
  expect(backend.world.customers).toHaveLength(before);
  expect(openScreens()).toBe('[SIGN_IN,SIGN_UP]');
});

test('an invited customer is welcomed, and led on to the check of their identity', async () => {
  await enter({ code: 'ADA88' });
  await shows('[THANK_YOU]');
  expect(store.getState().account).toMatchObject({ userProfile: { Email: 'kim@example.com' } });
  await screen.findByText('00:04');
  await shows('[MAIN,SUBMIT_KYC_GROUP]');
});

test('an account whose confirmation gets lost is opened once, and by the next press', async () => {
  const before = backend.world.customers.length;
  backend.world.faults.add({ path: 'mobile-register', kind: 'lose' });
  await enter({ email: 'max@example.com' });
  await waitFor(() => expect(toast()?.message).toBe('common.error'));
  await fireEvent.press(screen.getByTestId('signupButton'));
  await shows('[THANK_YOU]');
  expect(backend.world.customers).toHaveLength(before + 1);
});

test('an address that looks wrong is asked about, and “No” gives the form back', async () => {
  const checker = jest.spyOn(AuthServices, 'emailVerified').mockResolvedValue('invalid');
  const email = 'lee@example.con';
  await enter({ email });
  await fireEvent.press(await screen.findByText('No'));
  expect(backend.world.customerByEmail(email)).toBeUndefined();
  await waitFor(() => expect(screen.queryByText('No')).toBeNull());
  await fireEvent.press(screen.getByTestId('signupButton'));
  await screen.findByText('No');
  // A notification takes the question away.
  await act(() => store.dispatch(deleteAlert()));
  await waitFor(() => expect(screen.queryByText('No')).toBeNull());
  await fireEvent.press(screen.getByTestId('signupButton'));
  await fireEvent.press(await screen.findByText('Yes'));
  await shows('[THANK_YOU]');
  checker.mockRestore();
});

test('a Facebook account without an address is asked for one first', async () => {
  const facebook = jest.spyOn(AuthServices, 'authFacebook');
  facebook.mockResolvedValueOnce(undefined);
  await screen.findByTestId('signupEmail');
  await fireEvent.press(screen.getByRole('button', { name: 'Facebook' }));
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(openScreens()).toBe('[SIGN_IN,SIGN_UP]');

  const account = { social_access_token: 'facebook:max', social_type: 0 };
  facebook.mockImplementationOnce((headers?: ExtraHeaders) => AuthServices.authSocial(account, headers));
  await fireEvent.press(screen.getByRole('button', { name: 'Facebook' }));
  await shows('[SIGN_UP,SETTING_APPLE_EMAIL]');
  expect(facebook).toHaveBeenLastCalledWith({ is_sign_up: true, country: 'US' });
  await fireEvent.press(await screen.findByText('Skip'));
  await shows('[THANK_YOU]');
});
