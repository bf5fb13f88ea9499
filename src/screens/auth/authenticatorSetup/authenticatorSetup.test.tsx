import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { forgetNotices, toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { setLoginType, store } from '../../../store';
import { key, nextCode, open } from '../forTests';
import { keyOf } from './authenticator';

jest.mock('../../../navigation/screenOf', () => {
  const enable = () => require('./GoogleAuthenticationEnable').GoogleAuthenticationEnable;
  const disable = () => require('./GoogleAuthenticationDisable').GoogleAuthenticationDisable;
  const screens = { GOOGLE_AUTHENTICATION_ENABLE: enable, GOOGLE_AUTHENTICATION_DISABLE: disable };
  return { screenOf: (route: keyof typeof screens) => screens[route]?.() ?? (() => null) };
});

const backend = backendForTests();
const ID = 1001;
const path = 'authenticate2fa';
afterEach(forgetNotices);

test.each([
  ['otpauth://totp/Tarvelle:ada?secret=ABC234&issuer=Tarvelle', 'ABC234'],
  ['otpauth://totp/Tarvelle:ada?issuer=Tarvelle&secret=ABC234#a\nsecret=no', 'ABC234'],
  ['otpauth://totp/Tarvelle:ada', ''],
  [null, ''],
])('the key in %j', (address, expected) => {
  expect(keyOf(address)).toBe(expected);
});

async function submit(otp: string, password = 'Savings2027!') {
  await fireEvent.changeText(screen.getByLabelText('Password'), password);
  await fireEvent.changeText(screen.getByLabelText('Google Authentication Code'), otp);
  await fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
}

/** Opens the setup and gives the key that it shows. */
async function setUp() {
  await open(backend, 'GOOGLE_AUTHENTICATION_ENABLE');
  await screen.findByLabelText('Google Authentication');
  return screen.getByText(/^[A-Z2-7]{8,}/).props.children as string;
}

test('it is switched on once password and code are right, and shows its key to write down', async () => {
  // Somebody has looked at it before.
  const seen = await setUp();
  backend.world.clock.move(3_700_000);
  const shown = await setUp();
  expect(shown).not.toBe(seen);
  const [start = '', end = ''] = shown.split('…');
  const whole = backend.world.keep(`newKey.${ID}`, () => ({ key: '' })).key;
  expect(whole.startsWith(start) && whole.endsWith(end)).toBe(true);
  for (const [otp, password, message] of [
    [nextCode(backend, whole), 'wrong', 'security.google_auth_invalid_pwd'],
    ['123456', 'Savings2027!', 'security.google_auth_invalid_code'],
  ] as const) {
    await submit(otp, password);
    await waitFor(() => expect(toast()).toMatchObject({ message, no_send_report: true }));
  }
  expect(authenticatorsOf(backend.world).has(ID)).toBe(false);

  await submit(nextCode(backend, whole));
  await screen.findByText('Please save this Key on paper');
  expect(screen.getByText(whole.replace(/(.{4})(?=.)/g, '$1 '))).toBeTruthy();
  expect(store.getState().account.userProfile).toMatchObject({ TwoFAOn: true });
});

const refusedInside = { kind: 'refuse', status: 200, body: { Error: { Code: -1, Message: 'Not now' } } } as const;

test.each([
  ['is refused inside an answer that looks well', refusedInside, 'Not now', false],
  ['never arrives', { kind: 'drop' }, 'common.error', false],
  ['is carried out, and its answer gets lost', { kind: 'lose' }, 'common.message.success', true],
] as const)('an order that %s', async (_case, fault, message, isDone) => {
  await open(backend, 'GOOGLE_AUTHENTICATION_DISABLE', undefined, { TwoFAOn: true });
  await screen.findByText('Disable Google Authentication');
  backend.world.faults.add({ path, ...fault });
  await submit(nextCode(backend));
  await waitFor(() => expect(toast()?.message).toBe(message));
  await waitFor(() => expect(getCurrentRoute()?.name === 'SECURITY').toBe(isDone));
  expect(authenticatorsOf(backend.world).get(ID)).toBe(isDone ? undefined : key);
});

test('an account elsewhere has to be opened again first', async () => {
  await open(backend, 'GOOGLE_AUTHENTICATION_DISABLE', undefined, { TwoFAOn: true });
  await act(() => store.dispatch(setLoginType('1')));
  await fireEvent.changeText(await screen.findByLabelText('Google Authentication Code'), '123456');
  await fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  expect(toast()?.message).toBe('security.google_auth_invalid_token');
});
