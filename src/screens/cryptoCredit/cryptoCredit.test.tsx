import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { codeAt, keyOf } from '../../../backend/areas/authenticator';
import { balanceOf, coinBySymbol } from '../../../backend/areas/coins';
import { authenticatorsOf } from '../../../backend/areas/secondFactor';
import { toast } from '../../api/forTests';
import { backendForLoans, email, pick, shown, type } from '../../features/loans/forTests';
import { getCurrentRoute, navigate, navigationRef, resetTo } from '../../navigation';
import { confirmWith, meetCodeScreen, openScreens, pressToOpen, visit } from '../../navigation/forTests';

const { backend, grace, loans } = backendForLoans();
const held = (symbol: string) => balanceOf(backend.world, grace(), coinBySymbol(symbol)!).toNumber();

const open = async () => {
  await visit(email, { name: 'CRYPTO_CREDIT' });
  await screen.findByTestId('creditCoins');
};
async function buy(coins: string) {
  await pick('creditCoin', 'LINK');
  await type('creditCoins', coins);
  await fireEvent.press(screen.getByTestId('btnBuyCrypto'));
  return screen.findByText('Confirm');
}

test('a coin is bought at once where the collateral is there: one for two taps', async () => {
  await open();
  const button = await buy('30');
  // 150 % of 300 dollars in Bitcoin.
  expect([shown('creditCollateral'), shown('creditDollars')]).toEqual(['0.0075', '300']);
  await pressToOpen(button, () => import('./history/CryptoCreditHistory'));
  await screen.findByText('300 USD');
  expect(getCurrentRoute()?.name).toBe('CRYPTO_CREDIT_HISTORY');
  expect([held('LINK'), loans().length]).toEqual([30, 1]);
  // Whoever goes back finds nothing there that would order it again.
  await act(() => navigationRef.goBack());
  expect(await screen.findByTestId('creditCoins')).toHaveDisplayValue('');
});

test('missing collateral is asked for by its own coin, and the form begins anew', async () => {
  await open();
  await pick('creditCollateralCoin', 'LTC');
  // What the credit line holds doesn't count then.
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  await pressToOpen(await buy('32'), () => import('./confirm/CryptoCreditComplete'));
  await screen.findByText('LTC Deposit Address');
  // 160 % of 320 dollars.
  expect(await screen.findAllByText('6.4 LTC')).toHaveLength(2);
  expect(loans()).toMatchObject([{ state: 'waiting', isIsolated: true }]);
  await act(async () => resetTo([{ name: 'CRYPTO_CREDIT' }]));
  expect(await screen.findByTestId('creditCoins')).toHaveDisplayValue('');
});

test('a refusal is told in words, and a lost answer claims nothing', async () => {
  await open();
  const body = { Error: { Code: -9024, Message: 'no' } };
  backend.world.faults.add({ path: 'collateral-loan/create', kind: 'refuse', body });
  await fireEvent.press(await buy('30'));
  await waitFor(() => expect(toast()?.message).toBe('crypto_credit.max_of_collateral'));
  expect([loans().length, shown('creditCoins')]).toEqual([0, '30']);

  backend.world.faults.add({ path: 'collateral-loan/create', kind: 'lose' });
  await waitFor(() => expect(screen.getByTestId('btnBuyCrypto')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('btnBuyCrypto'));
  await fireEvent.press(await screen.findByText('Confirm'));
  await screen.findByText(/may have been created all the same/);
  expect([openScreens(), loans().length]).toEqual(['[MAIN,LOAN_HISTORY]', 1]);
  // The overview counts none that waits for its coins.
  expect(screen.getByRole('tab', { name: 'Active Terms', selected: true })).toBeTruthy();
});

test('the ticket of a form asks for a code, and leaves nothing behind that could order again', async () => {
  const { world } = backend;
  const key = keyOf(Buffer.from('a key for this test'));
  grace().profile.TwoFAOn = true;
  await meetCodeScreen(email);
  await open();
  // Whoever signs in would be asked as well.
  authenticatorsOf(world).set(grace().ID, key);
  await pick('creditCoin', 'LINK');
  await type('creditCoins', '20');
  await act(async () => navigate('CRYPTO_CREDIT_CONFIRM'));
  await screen.findByText('20 LINK');
  await confirmWith(codeAt(key, world.clock.now()));
  await screen.findByText('200 USD');
  expect(openScreens()).toBe('[MAIN,CRYPTO_CREDIT_HISTORY]');
  expect(loans()).toHaveLength(1);
  authenticatorsOf(world).delete(grace().ID);
  grace().profile.TwoFAOn = false;
});

test('a link to the confirmation confirms nothing that nobody has ordered', async () => {
  await visit(email, { name: 'CRYPTO_CREDIT_CONFIRM' });
  await screen.findByTestId('creditCoins');
  expect(openScreens()).toBe('[ABOUT,CRYPTO_CREDIT]');
});
