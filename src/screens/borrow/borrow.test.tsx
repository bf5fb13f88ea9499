import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../api/forTests';
import { backendForLoans, email, pick, shown, type } from '../../features/loans/forTests';
import { getCurrentRoute } from '../../navigation';
import { openScreens, pressToOpen, visit } from '../../navigation/forTests';
import { store } from '../../store';

const { backend, loans } = backendForLoans();
const create = 'collateral-loan/create';

const open = async (isolated?: string) => {
  await visit(email, { name: 'BORROW', params: { isolated } });
  await screen.findByTestId('borrowAmount');
};
async function confirm() {
  await pressToOpen(screen.getByTestId('btnBorrow'), () => import('./confirm/BorrowConfirm'));
  return screen.findByRole('button', { name: 'Confirm' });
}

test('three amounts follow each other, whatever changes', async () => {
  await open();
  await type('borrowAmount', '600');
  // 150 % of it in Bitcoin.
  expect([shown('borrowCollateral'), shown('borrowReceived')]).toEqual(['0.015', '600']);
  await pick('borrowCurrency', 'LINK');
  expect(shown('borrowReceived')).toBe('60');
  await type('borrowReceived', '30');
  expect([shown('borrowAmount'), shown('borrowCollateral')]).toEqual(['300', '0.0075']);
  await pick('borrowCoin', 'LTC');
  expect(shown('borrowCollateral')).toBe('6');
  await type('borrowCollateral', '10');
  expect([shown('borrowAmount'), shown('borrowReceived')]).toEqual(['500', '50']);
  await type('borrowAmount', '40');
  await screen.findByText('The minimum amount that you can borrow is 50 USD');
});

test('the promotion of a coin chooses it, alone, and lowers its rate', async () => {
  await open();
  await pick('borrowCoin', 'LTC');
  await fireEvent.press(screen.getByRole('button', { name: /Borrow against Bitcoin/ }));
  expect(await screen.findByRole('switch', { name: 'Isolate' })).toBeChecked();
  expect(screen.getByTestId('borrowCoin')).toHaveAccessibleName(/BTC/);
  await fireEvent.press(screen.getByRole('radio', { name: /90 days/ }));
  await type('borrowAmount', '500');
  await confirm();
  await screen.findByText('7.5%');
  await screen.findByText('90 days');
});

test('a coin at its cap secures no loan, and says so by its own name only', async () => {
  await open();
  await pick('borrowCoin', 'DOGE');
  await screen.findByText(/reached the collateral cap for Dogecoin/);
  expect(screen.getByTestId('btnBorrow')).toBeDisabled();
  // The next answer never comes.
  backend.world.faults.add({ path: 'remain-holding', kind: 'drop' });
  await pick('borrowCoin', 'LTC');
  await waitFor(() => expect(screen.queryByText(/collateral cap/)).toBeNull());
  expect(screen.getByTestId('btnBorrow')).toBeEnabled();
});

test('two taps make one loan, which waits for its coins', async () => {
  await open();
  await type('borrowAmount', '500');
  await pick('borrowCoin', 'LTC');
  const button = await confirm();
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  await screen.findByText('LTC Deposit Address');
  await screen.findAllByText('10 LTC');
  expect(openScreens()).toBe('[MAIN,BORROW_COMPLETE]');
  expect(loans()).toMatchObject([{ state: 'waiting', isIsolated: false }]);
});

test('a refusal is told in words, and the next try has a token of its own', async () => {
  await open();
  await type('borrowAmount', '500');
  const button = await confirm();
  const body = { Error: { code: 'insufficient_reserve', Code: -9030, Message: 'no' } };
  backend.world.faults.add({ path: create, kind: 'refuse', body });
  await fireEvent.press(button);
  await waitFor(() => expect(toast()?.message).toBe('borrow.insufficient_reserve'));
  expect([loans().length, getCurrentRoute()?.name]).toEqual([0, 'BORROW_CONFIRM']);
  await fireEvent.press(button);
  await waitFor(() => expect(openScreens()).toBe('[MAIN,LOAN_HISTORY]'));
  expect(loans()).toHaveLength(1);
});

test('a captcha that is refused is followed by another one', async () => {
  const tokens = backend.world.keep('captcha', () => new Map<string, number>());
  const { get } = tokens;
  const refuseOne = jest.fn(get).mockReturnValueOnce(0);
  await open();
  await type('borrowAmount', '500');
  const button = await confirm();
  tokens.get = refuseOne;
  await fireEvent.press(button);
  await waitFor(() => expect(loans()).toHaveLength(1));
  expect(refuseOne).toHaveBeenCalledTimes(2);
  tokens.get = get;
});

test('a price that has moved leads back to the form, which knows the new one', async () => {
  await open();
  await type('borrowAmount', '600');
  await pick('borrowCurrency', 'LINK');
  const button = await confirm();
  backend.world.prices.set('LINK', 12);
  await fireEvent.press(button);
  await waitFor(() => expect(toast()?.message).toMatch(/as the LINK price has changed/));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('BORROW'));
  await waitFor(() => expect(shown('borrowReceived')).toBe('50'));
  backend.world.prices.set('LINK', 10);
});

test('so does a collateral that is worth less by now', async () => {
  await open('true');
  await type('borrowAmount', '600');
  const button = await confirm();
  backend.world.prices.set('BTC', 30_000);
  await fireEvent.press(button);
  await waitFor(() => expect(toast()?.message).toMatch(/have a look at the collateral/));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('BORROW'));
  await waitFor(() => expect(shown('borrowCollateral')).toBe('0.03'));
  backend.world.prices.set('BTC', 60_000);
});

test('a lost answer claims nothing and leads to the loans', async () => {
  await open('true');
  await type('borrowAmount', '500');
  const button = await confirm();
  backend.world.faults.add({ path: create, kind: 'lose' });
  await fireEvent.press(button);
  await screen.findByText(/may have been created all the same/);
  expect(getCurrentRoute()).toMatchObject({ name: 'LOAN_HISTORY', params: { isolated: true } });
  expect(loans()).toMatchObject([{ isIsolated: true }]);
  expect(store.getState().form.BORROW_FORM).toBeUndefined();
});

test('without its lists the form orders nothing, and offers another try', async () => {
  backend.world.faults.add({ path: 'term-deposit-reserves', kind: 'refuse', status: 500 });
  await open('false');
  await type('borrowAmount', '500');
  expect(screen.getByTestId('btnBorrow')).toBeDisabled();
  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('90 days');
  await waitFor(() => expect(screen.getByTestId('btnBorrow')).toBeEnabled());
});
