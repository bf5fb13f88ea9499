/*
 * Runs the screen for a missing e-mail address against a test backend. Each case empties the
 * customer's address, fills in the form and sends it, with a fault in the way where one is given.
 * It then expects either a message and no change, or the confirmation, one call of `onNavigate`
 * and the new address.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../../../backend/faults';
import { backendForTests } from '../../../../backend/forTests';
import { forgetNotices, toast } from '../../../api/forTests';
import { open } from '../forTests';

// Only the screen under test is real; other routes draw nothing. The `require` sits inside because
// Jest lifts the mock above the imports.
jest.mock('../../../navigation/screenOf', () => ({
  screenOf: (route: string) =>
    route === 'SETTING_APPLE_EMAIL' ? require('./SettingAppleEmail').SettingAppleEmail : () => null,
}));

const backend = backendForTests();
afterEach(forgetNotices);

// The columns are the case, the address typed, the fault and the message expected; without a
// message the case has to succeed.
test.each<[string, string, Fault | undefined, string | undefined]>([
  ['an address of somebody else', 'grace@example.com', undefined, 'This email already exists in our system.'],
  ['an order that never arrives', 'countess@example.com', { path: 'update-username', kind: 'drop' }, 'common.error'],
  ['an order whose answer gets lost', 'countess@example.com', { path: 'update-username', kind: 'lose' }, undefined],
  ['a profile that can’t be read again', 'ada@example.com', { path: 'auth/profile', kind: 'drop' }, undefined],
])('%s', async (_case, email, fault, refusal) => {
  const onNavigate = jest.fn();
  const customer = await open(backend, 'SETTING_APPLE_EMAIL', { onNavigate, socialType: 3 });
  const known = customer.Email;
  customer.Email = '';
  await fireEvent.changeText(await screen.findByLabelText('E-mail Address'), email);
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Ada');
  // Added only now, so that opening the screen doesn't run into it.
  if (fault) backend.world.faults.add(fault);
  await fireEvent.press(screen.getByRole('button', { name: 'Update your email address' }));
  if (refusal) {
    await waitFor(() => expect(toast()?.message).toBe(refusal));
    expect(customer.Email).toBe('');
    customer.Email = known;
  } else {
    await fireEvent.press(await screen.findByRole('button', { name: 'OK' }));
    expect(onNavigate).toHaveBeenCalledTimes(1);
    expect(customer.Email).toBe(email);
  }
});
