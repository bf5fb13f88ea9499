import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../../backend/forTests';
import { answered, toast } from '../../../api/forTests';
import { navigationRef } from '../../../navigation';
import { isAt, press, visit, write } from '../../../navigation/forTests';

const backend = backendForTests();
const saving = { path: 'crypto-external-addresses', method: 'POST' };

test('a wallet that couldn’t be saved says so and keeps its name; the answer to a later try moves nobody', async () => {
  const params = { address: '1BoatSLRHtKNngkdXEeobR76b53LETtpyT', symbol: 'BTC', network: '', amount: 1, fee: 0 };
  await visit('ada@example.com', { name: 'WITHDRAW_CRYPTO_COMPLETE', params } as never);
  await fireEvent.press(await screen.findByRole('checkbox'));
  await write('Wallet name', 'Boat');
  const body = { Error: { Code: -1, Message: 'Not now.' } };
  backend.world.faults.add({ ...saving, kind: 'refuse', status: 400, body });
  await press('Save');
  await waitFor(() => expect(toast()?.message).toBe('Not now.'));
  expect(screen.getByLabelText('Wallet name')).toHaveDisplayValue('Boat');

  const late = backend.world.faults.add({ ...saving, kind: 'hold' });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  await press('Save');
  // Whoever had closed the sheet would be led home all the same.
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeDisabled();
  await act(async () => navigationRef.goBack());
  await answered(late);
  await waitFor(() => expect(toast()?.message).toBe('save_wallet_address.saved'));
  await isAt('ABOUT');
});
