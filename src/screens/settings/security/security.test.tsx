/*
 * Drives the security menu and its two switch screens against a test backend, with the sensor
 * mocked and the authenticator's codes computed from a fixed key. `open` signs in and shows a
 * screen; the tests then change switches, enter codes and compare the screen with the backend's
 * profile or the store. The profile is put back before each test, so a test sets what differs
 * before it calls `open`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { codeAt } from '../../../../backend/areas/authenticator';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { getCurrentRoute, navigationRef } from '../../../navigation';
import { layerGone, leave, meetCodeScreen, visit } from '../../../navigation/forTests';
import { biometry } from '../../../platform/biometry';
import { setEnabledBiometry, store } from '../../../store';

jest.mock('../../../platform/biometry', () => ({ biometry: { kind: jest.fn(), confirm: jest.fn() } }));

const backend = backendForTests();
const email = 'safe@example.com';
const sadie = () => backend.world.customerByEmail(email)!;
const key = 'TARVELLETESTS234';
/**
 * Takes the last button of that name, as a screen below may still hold one that was rendered
 * earlier.
 */
const press = async (name: string) => fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
const enter = async (code: string) => {
  // The field is disabled while a code is being handled, so a second code has to wait for it.
  await waitFor(() => expect(screen.getAllByTestId(/^passcode_/)[0]).toBeEnabled());
  await fireEvent.changeText(screen.getAllByTestId(/^passcode_/)[0]!, code);
};

/** The sign-in asks for no code: the authenticator comes afterwards. */
async function open(name: 'SECURITY' | 'SETTING_EMAIL_CONFIRM' | 'SETTING_BIOMETRY') {
  authenticatorsOf(backend.world).delete(sadie().ID);
  await visit(email, { name });
  // The same key that `codeAt` uses below, so that the backend accepts the computed codes. It has
  // to follow `visit`, or the sign-in would ask for one.
  authenticatorsOf(backend.world).set(sadie().ID, key);
}

beforeEach(() => {
  jest.mocked(biometry.kind).mockResolvedValue('FaceID');
  Object.assign(sadie().profile, { TwoFAOn: true, WithdrawConfirmedEmailOn: false, SuspendWithdrawalTo: null });
});
afterEach(leave);

test('the menu says how everything stands, and offers no sensor where there is none', async () => {
  await open('SECURITY');
  await screen.findByText('Face ID');
  // Only the authenticator is on. The e-mail confirmation, the telephone number and the sensor
  // make the three that are off.
  expect(screen.getAllByText('Enabled')).toHaveLength(1);
  expect(screen.getAllByText('Disabled')).toHaveLength(3);
  await leave();

  jest.mocked(biometry.kind).mockResolvedValue(undefined);
  await open('SECURITY');
  await waitFor(() => expect(screen.queryByText('Face ID')).toBeNull());
});

describe('links that confirm withdrawals', () => {
  const toggle = () => screen.getByRole('switch', { name: 'Email Confirmation' });
  const flip = (isOn: boolean) => fireEvent(toggle(), 'valueChange', isOn);
  const stands = (isOn: boolean) => waitFor(() => expect(toggle().props.value).toBe(isOn));
  beforeAll(async () => {
    authenticatorsOf(backend.world).delete(sadie().ID);
    await meetCodeScreen(email);
  });

  test('without an authenticator nothing moves', async () => {
    // The screen goes by the profile's flag, although `open` still gives the backend a key.
    sadie().profile.TwoFAOn = false;
    await open('SETTING_EMAIL_CONFIRM');
    await flip(true);
    await screen.findByText('Please turn on 2FA');
    await stands(false);
  });

  test('a wrong code leaves the code screen open, a right one turns them on and ends a suspension', async () => {
    sadie().profile.SuspendWithdrawalTo = '2099-01-01T00:00:00Z';
    await open('SETTING_EMAIL_CONFIRM');
    await flip(true);
    await waitFor(() => expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION'));
    await enter('000000');
    // The refusal has to be awaited first: before any answer, the route would be the code screen
    // anyway and the next check would prove nothing.
    await waitFor(() => expect(toast()).toMatchObject({ no_send_report: true }));
    expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION');
    await enter(codeAt(key, backend.world.clock.now()));
    await waitFor(() => expect(getCurrentRoute()?.name).toBe('SETTING_EMAIL_CONFIRM'));
    await waitFor(() => expect(toast()?.message).toBe('common.message.success'));
    await stands(true);
    // The suspension until 2099 is gone, which shows that turning the links on lifts it.
    expect(sadie().profile).toMatchObject({ WithdrawConfirmedEmailOn: true, SuspendWithdrawalTo: null });
  });

  test('turning them off is asked first, holds withdrawals for a day, and is known after a lost answer', async () => {
    sadie().profile.WithdrawConfirmedEmailOn = true;
    await open('SETTING_EMAIL_CONFIRM');
    await flip(false);
    // A no clears the proposal, so the stored position shows again without any order sent.
    await press('No');
    await stands(true);
    await layerGone();
    await flip(false);
    await press('Yes');
    await waitFor(() => expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION'));
    // The backend stores the change but its answer is lost. The screen still reports success,
    // because it checks the profile afterwards.
    backend.world.faults.add({ path: 'update-withdraw-email-setting', kind: 'lose' });
    // Thirty seconds ahead is the next step of a time-based code, so this differs from the code
    // that the earlier test used.
    await enter(codeAt(key, backend.world.clock.now() + 30_000));
    await waitFor(() => expect(toast()?.message).toBe('common.message.success'));
    await stands(false);
    const { SuspendWithdrawalTo } = sadie().profile;
    // A day has 86,400,000 milliseconds; the lower bound leaves 400 seconds for the time that
    // passes during the test.
    expect(Date.parse(String(SuspendWithdrawalTo)) - backend.world.clock.now()).toBeGreaterThan(86_000_000);
  });

  test('who comes back without a code finds the switch as it was', async () => {
    await open('SETTING_EMAIL_CONFIRM');
    await flip(true);
    await waitFor(() => expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION'));
    // Leaving the code screen brings the focus back, and with it the listener that clears the
    // proposal.
    await act(() => navigationRef.goBack());
    await stands(false);
    expect(sadie().profile.WithdrawConfirmedEmailOn).toBe(false);
  });
});

test.each([
  ['proved', true, true],
  ['cancelled', false, false],
  ['failed', new Error('no sensor'), false],
] as const)('a face opens the application from now on when the prompt was %s', async (_case, answer, isOn) => {
  // The store outlives each case, so a setting left on by 'proved' would otherwise spoil the next
  // ones.
  store.dispatch(setEnabledBiometry(false));
  if (answer instanceof Error) jest.mocked(biometry.confirm).mockRejectedValue(answer);
  else jest.mocked(biometry.confirm).mockResolvedValue(answer);
  await open('SETTING_BIOMETRY');
  const toggle = () => screen.getByRole('switch', { name: 'Face ID' });
  // The row appears only once the kind of sensor is known; until then `getByRole` throws and
  // `waitFor` tries again.
  await waitFor(toggle);
  // Forgets earlier calls but keeps the answer set above, so the count covers only the two taps.
  jest.mocked(biometry.confirm).mockClear();
  // Both taps come before the first prompt can answer. The second finds the screen busy, which is
  // why one call is expected in each case.
  await act(async () => {
    void fireEvent(toggle(), 'valueChange', true);
    void fireEvent(toggle(), 'valueChange', true);
  });
  await waitFor(() => expect(toggle().props.value).toBe(isOn));
  expect([store.getState().account.enabledBiometry, jest.mocked(biometry.confirm).mock.calls.length]).toEqual([
    isOn,
    1,
  ]);
});
