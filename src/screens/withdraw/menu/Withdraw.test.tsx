/*
 * Drives the withdrawal menu through real navigation against a test backend. One test moves
 * between the tabs and on to history; the other makes a request fail and tries again. Both wait
 * for texts to appear, because the screens load their data asynchronously.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { getCurrentRoute } from '../../../navigation';
import { leave, visit } from '../../../navigation/forTests';
import { store } from '../../../store';

const backend = backendForTests();
// Leaves the visited screens after each test, so the next visit starts afresh.
afterEach(() => leave());

test('each kind of money has its tab, its history, and begins anew', async () => {
  await visit('ada@example.com', { name: 'WITHDRAW', params: { tabIndex: '1' } });
  await screen.findByText('Withdraw cryptos and stablecoins to your wallet');
  await waitFor(() => expect(store.getState().reducer.withdrawMenu).toBe('1'));
  await fireEvent.press(screen.getByRole('tab', { name: 'USD' }));
  await fireEvent.changeText(await screen.findByTestId('withdrawAmount'), '5');
  await fireEvent.press(screen.getByRole('tab', { name: 'Crypto' }));
  await screen.findByText('Withdraw cryptos and stablecoins to your wallet');
  await fireEvent.press(screen.getByRole('tab', { name: 'USD' }));
  // The 5 typed before switching tabs must be gone.
  expect((await screen.findByTestId('withdrawAmount')).props.value).toBe('');
  await fireEvent.press(screen.getByRole('button', { name: 'History' }));
  await waitFor(() => expect(getCurrentRoute()?.params).toEqual({ activeTab: 'WITHDRAWALS' }));
});

test('dollars that may leave as stablecoins are asked for again when they could not be had', async () => {
  backend.world.customerByEmail('ada@example.com')!.profile.IsInternalUser = true;
  // Set before the visit, so that the screen's own first request is the one that fails.
  backend.world.faults.add({ path: 'auth/attributes', kind: 'drop' });
  await visit('ada@example.com', { name: 'WITHDRAW', params: { tabIndex: 1 } });
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('US Dollar');
  // queryByText gives null for a missing text, where getByText would throw.
  expect(screen.queryByText('Try again')).toBeNull();
});
