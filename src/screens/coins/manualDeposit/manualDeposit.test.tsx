/*
 * Walks through the announcement of a deposit against the test backend: a refused amount, an
 * accepted one, and the move to the deposit screen. The outcome is checked both on the screen and
 * in the backend's records.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { coinDepositsOf } from '../../../../backend/areas/coinDeposits';
import { backendForTests } from '../../../../backend/forTests';
import { getCurrentRoute } from '../../../navigation';
import { leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const detail = { ID: 11, Symbol: 'BCH', Name: 'Bitcoin Cash', Collateral: { ID: 11 } };
const groupCurrency = [{ ID: 11, Display: 'BCH', DepositNetwork: 'BCH', DepositEnabled: true }];

afterEach(() => leave());

test('an amount is announced once, and stands on the screen that tells where to send it', async () => {
  await visit('ada@example.com', {
    name: 'CRYPTO_MANUAL_DEPOSIT',
    params: { detail, collateral: true, groupCurrency },
  });
  const field = await screen.findByLabelText('Amount');
  // An amount of 0 is treated like a missing one, so the form stays and says so.
  await fireEvent.changeText(field, '0');
  await fireEvent.press(screen.getByText('Submit'));
  await screen.findByText('Required');

  await fireEvent.changeText(field, '0.1234');
  const submit = screen.getByText('Submit');
  // Both presses go out before either is awaited, as with a hasty double tap.
  await Promise.all([fireEvent.press(submit), fireEvent.press(submit)]);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('CRYPTO_DEPOSIT'));
  await screen.findByText('0.1234 BCH');
  const ada = backend.world.customerByEmail('ada@example.com')!;
  const waiting = coinDepositsOf(backend.world, ada).filter(({ status }) => status === 'waiting');
  // A second announcement would show up here as [0.1234, 0.1234], though the screen would look the
  // same.
  expect(waiting.map(({ amount }) => amount.toNumber())).toEqual([0.1234]);
});
