import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { AuthServices } from '../../../api';
import { forgetNotices, toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { COUNTRY_CODE } from '../../../tables';
import { nextCode, open } from '../forTests';
import { canReceive, fullNumber } from './phone';

jest.mock('../../../navigation/screenOf', () => {
  const screens = {
    SMS_CONFIRMATION_STEP_1: () => require('./Step1').Step1,
    SMS_CONFIRMATION_STEP_2: () => require('./Step2').Step2,
    SMS_CONFIRMATION_STEP_3: () => require('./Step3').Step3,
    SMS_AUTHENTICATION: () => require('./SMSAuthentication').SMSAuthentication,
  };
  return { screenOf: (route: keyof typeof screens) => screens[route]?.() ?? (() => null) };
});

const backend = backendForTests();
afterEach(forgetNotices);

test.each([
  ['US', '2025550123', '+12025550123', true],
  ['US', '202555', '+1202555', false],
  ['US', '', '+1', false],
  // Both codes of the country belong to the number that people type.
  ['PR', '7875550123', '+17875550123', true],
  [undefined, '2025550123', '+2025550123', false],
  // What the profile has is whole, wherever the phone is now.
  ['KH', '+12025550123', '+12025550123', true],
  [undefined, '+6591234567', '+6591234567', true],
])('in %s, "%s" is %s (can get a code: %s)', (country, phoneNumber, full, isGood) => {
  const params = { phoneNumber, phoneCountry: COUNTRY_CODE.find((one) => one.country_code === country) };
  expect([fullNumber(params), canReceive(params)]).toEqual([full, isGood]);
});

const customer = () => backend.world.customers[0]!;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
async function typeCode(code: string) {
  const first = () => screen.getByTestId('passcode_0');
  // An earlier code is still being looked at.
  await waitFor(() => expect(first()).toBeEnabled());
  await fireEvent.changeText(first(), code);
}

test('a phone is switched on, and off again although the last answer gets lost', async () => {
  let message = '';
  await open(backend, 'SMS_CONFIRMATION_STEP_1', undefined, { TwoFAOn: true });
  backend.world.log = (line) => {
    message = /^SMS.*(\d{6})$/.exec(line)?.[1] ?? message;
  };
  await act(() => AuthServices.getInfoLocation());
  await fireEvent.changeText(await screen.findByLabelText('Phone number'), '2025550123');
  await press('Send');
  await screen.findByText(/^Step 2/);
  await typeCode('123456');
  await waitFor(() => expect(toast()?.message).toBe('common.otp_invalid'));
  await typeCode(`1${nextCode(backend)}`);
  await screen.findByText('Code sent to +120******123');
  await fireEvent.changeText(screen.getByLabelText('SMS code'), 'x12');
  await press('Submit');
  await waitFor(() => expect(toast()?.message).toBe('sms_confirmation.invalid_code'));
  await fireEvent.changeText(screen.getByLabelText('SMS code'), message);
  await press('Submit');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECURITY'));
  expect(customer().profile.AuthPhoneNumber).toBe('+12025550123');

  await open(backend, 'SMS_CONFIRMATION_STEP_1', undefined, { TwoFAOn: true, AuthPhoneNumber: '+12025550123' });
  await screen.findByText('Disable SMS Confirmation');
  await press('Send');
  await screen.findByText(/^Step 2/);
  await typeCode(nextCode(backend));
  await screen.findByText(/^Step 3/);
  backend.world.faults.add({ path: 'off-check', kind: 'lose' });
  await fireEvent.changeText(screen.getByLabelText('SMS code'), message);
  await press('Submit');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECURITY'));
  expect(customer().profile.AuthPhoneNumber).toBe('');
});

test('without an authenticator there is nothing to switch but that', async () => {
  await open(backend, 'SMS_CONFIRMATION_STEP_1');
  await screen.findByRole('button', { name: 'Enable 2FA now' });
  expect(screen.queryByLabelText('Phone number') === null).toBe(true);
});

test('the third refused code closes the screen that asks for it', async () => {
  const onSubmit = jest.fn().mockRejectedValue(new Error('refused'));
  await open(backend, 'SMS_AUTHENTICATION', { onSubmit }, { TwoFAOn: true, AuthPhoneNumber: '+12025550123' });
  await screen.findByText(/^Code send to \+120\*{6}123/);
  for (const code of ['111111', '222222', '333333']) {
    expect(getCurrentRoute()?.name).toBe('SMS_AUTHENTICATION');
    await typeCode(code);
    await waitFor(() => expect(onSubmit).toHaveBeenLastCalledWith(code));
  }
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SECURITY'));
});
