import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { needSecondFactor } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { GOOGLE_CAPTCHA_ERROR } from '../../../api';
import { forgetNotices, toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { setToast } from '../../../store';
import { nextCode, open as openScreen } from '../forTests';
import type { GoogleAuthenticationParams } from './GoogleAuthentication';

// The screens below have a life of their own.
jest.mock('../../../navigation/screenOf', () => ({
  screenOf: (route: string) =>
    route === 'GOOGLE_AUTHENTICATION' ? require('./GoogleAuthentication').GoogleAuthentication : () => null,
}));

const backend = backendForTests();
const phone = '+12025550123';
let message = '';

async function open(params: GoogleAuthenticationParams, AuthPhoneNumber = '') {
  backend.world.log = (line) => {
    message = /^SMS.*(\d{6})$/.exec(line)?.[1] ?? message;
  };
  const customer = await openScreen(backend, 'GOOGLE_AUTHENTICATION', params, { TwoFAOn: true, AuthPhoneNumber });
  await screen.findByText('Google Authentication');
  return customer;
}

const boxes = () => screen.getAllByTestId(/^passcode_/);
const shown = () => boxes().map((box) => box.props.value || '_');
/** Into the boxes on top. */
const type = (code: string) => fireEvent.changeText(boxes().at(-6)!, code);
afterEach(forgetNotices);

test('three wrong codes close the screen, and each is told', async () => {
  const onSubmit = jest.fn().mockRejectedValue({ url: 'x', status: 403 });
  await open({ onSubmit });
  for (const [at, code] of ['111111', '222222', '333333'].entries()) {
    forgetNotices();
    await type(code);
    await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(at + 1));
    await waitFor(() => expect(toast()?.message).toBe('google_auth.error'));
    if (at < 2) await waitFor(() => expect(shown().join('')).toBe('______'));
  }
  expect(onSubmit.mock.calls).toEqual([
    ['111111', ''],
    ['222222', ''],
    ['333333', ''],
  ]);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECURITY'));
});

test('a refused captcha is tried five times for one code, each time with a new token', async () => {
  const onSubmit = jest.fn().mockRejectedValue(GOOGLE_CAPTCHA_ERROR);
  await open({ onSubmit, isCaptcha: true, isConfirmSMS: true });
  await type('123456');
  await waitFor(() => expect(shown().join('')).toBe('______'));
  const tokens = onSubmit.mock.calls.map(([, token]) => token);
  expect([tokens.length, new Set(tokens).size, tokens.includes('')]).toEqual([5, 5, false]);
});

test('a customer with a phone pays with both codes, after a wrong one', async () => {
  const done = jest.fn();
  const onSubmit: GoogleAuthenticationParams['onSubmit'] = async (otp, _captcha, otptoken, otpphone) => {
    try {
      needSecondFactor(backend.world, customer, { otp, otptoken, otpphone });
    } catch (refusal) {
      throw { url: 'x', data: (refusal as { body: unknown }).body };
    }
    done();
  };
  const customer = await open({ onSubmit, isCaptcha: true, isConfirmSMS: true, isBack: true }, phone);
  await type(nextCode(backend));
  await screen.findByText('SMS verification');
  await type('000000');
  await screen.findByText('That code was invalid. Please try again.');
  await type(message);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECURITY'));
  expect(done).toHaveBeenCalledTimes(1);
});

test.each([
  ['a message is on its way', { status: 400, body: { Error: { Code: -9004 } } }, true],
  ['the code is wrong', { status: 400, body: { Error: { Code: -1045 } } }, false],
])('no new message: %s', async (_case, refusal, opens) => {
  const onSubmit = jest.fn().mockResolvedValue(undefined);
  await open({ onSubmit, isConfirmSMS: true }, phone);
  backend.world.faults.add({ path: 'request-otp-token', kind: 'refuse', ...refusal });
  await type('123456');
  if (opens) {
    await screen.findByText('SMS verification');
    await type('654321');
    await waitFor(() => expect(onSubmit.mock.calls).toEqual([['123456', '', '', '654321']]));
    return;
  }
  await waitFor(() => expect(shown().join('')).toBe('______'));
  expect(toast()?.message).toBe('google_auth.error');
  expect(onSubmit).not.toHaveBeenCalled();
});

test.each([
  ['by its opener', 'Please top up first'],
  ['by the screen, if nobody else does', undefined],
])('a refusal that no code changes is told %s', async (_case, own) => {
  const onSubmit = async () => {
    if (own) setToast({ message: own });
    throw { url: 'x', data: { Error: { Code: -2000, Message: 'No balance' } } };
  };
  await open({ onSubmit, isConfirmSMS: true }, phone);
  await type(nextCode(backend));
  await screen.findByText('SMS verification');
  await type(message);
  await waitFor(() => expect(screen.queryByText('SMS verification') === null).toBe(true));
  expect(toast()?.message).toBe(own ?? 'No balance');
  expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION');
  // Once the sheet has gone.
  await waitFor(() => expect(shown().join('')).toBe('______'));
});
