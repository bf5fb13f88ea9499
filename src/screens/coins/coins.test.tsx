/*
 * Runs the coin screens against a test backend: the crypto tab, the way into deposits and
 * withdrawals, and the choice of the coin that pays interest. The tests share one world, in which
 * a single customer holds a known amount at a known price. They change that customer's profile or
 * add faults to steer a case, then check what is on screen, which route is current or what the
 * backend has stored. The profile is put back after each test, the ledger and the prices are not.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { payCoinOf } from '../../../backend/areas/coinInterest';
import { type Coin, coinBySymbol, coinRecord } from '../../../backend/areas/coins';
import { backendForTests } from '../../../backend/forTests';
import { reload } from '../../api';
import { toast } from '../../api/forTests';
import { getCurrentRoute } from '../../navigation';
import { layerGone, leave, pressToOpen, visit } from '../../navigation/forTests';

const backend = backendForTests();
const ada = () => backend.world.customerByEmail('ada@example.com')!;
const balances = 'api/collateral-loan/collateral-balance';

/** The crypto tab of somebody. */
const openTab = (email = 'ada@example.com') => visit(email, { name: 'MAIN', params: { screen: 'CRYPTO' } });
/**
 * A card's accessible name starts with the symbol, so the pattern is tied to the start and doesn't
 * hit a symbol further on in another card's name.
 */
const card = (symbol: string) => screen.findByRole('button', { name: new RegExp(`^${symbol}`) });
async function choose(option: 'Deposit' | 'Withdraw') {
  await fireEvent.press(await card('LTC'));
  await fireEvent.press(await screen.findByRole('button', { name: new RegExp(`^${option}`) }));
}

// 1234.5 LTC at 100 dollars make the $123,450 that several tests look for. Changing either number
// means changing those texts too.
beforeAll(() => {
  const { ledger, prices } = backend.world;
  ledger.post({ customerID: ada().ID, asset: 'LTC', account: 'collateral', amount: 1234.5, kind: 'loan' });
  prices.set('LTC', 100);
});
// These values are also the starting point for the withdrawal cases below, which name only the
// fields in which they differ.
afterEach(async () => {
  Object.assign(ada().profile, { VerifiedLevel: 6, TwoFAOn: false, SuspendWithdrawalTo: undefined });
  await leave();
});

// The word "coin" is found in the name Bitcoin but in neither the name nor the symbol of XRP,
// which shows that names are searched too.
test('all coins are there, with what they are worth; a search finds some and changes no total', async () => {
  await openTab();
  await screen.findByText('$123,450');
  expect(await card('XRP')).toHaveTextContent(/XRP/);
  expect(await card('LTC')).toHaveTextContent(/1,234\.5/);
  await fireEvent.changeText(screen.getByLabelText('Search'), 'coin');
  await waitFor(() => expect(screen.queryByRole('button', { name: /^XRP/ })).toBeNull());
  await card('BTC');
  await screen.findByText('$123,450');
  // The list is asked for again after each order, and on coming back.
  await act(() => reload(balances));
  // The search has to outlast the arrival of a new list.
  expect(screen.queryByRole('button', { name: /^XRP/ })).toBeNull();
});

test('a closed network keeps nobody from the others', async () => {
  const { ID, Symbol: symbol, Chains } = coinRecord(backend.world, coinBySymbol('USDT') as Coin, { host: 'localhost' });
  // False counts as 0 and true as 1, so closed networks come first. The copy keeps the record's
  // own order untouched.
  const closedFirst = [...Chains].sort((one, other) => Number(one.DepositEnabled) - Number(other.DepositEnabled));
  // Without a closed network in front the rest of the test would prove nothing.
  expect(closedFirst[0]?.DepositEnabled).toBe(false);
  const params = { detail: { ID, Symbol: symbol }, collateral: true, groupCurrency: closedFirst };
  await visit('ada@example.com', { name: 'CRYPTO_DEPOSIT', params });
  await screen.findByText('Choose Network');
});

test('nobody is told that their coins are gone because they could not be asked for', async () => {
  backend.world.faults.add({ path: balances, kind: 'refuse', status: 500 });
  await openTab();
  await screen.findByText('Try again');
  // No dollar figure may show, not even $0, since that would look like an empty account. The
  // failure is told in place and not by a toast as well.
  expect(screen.queryByText(/^\$/)).toBeNull();
  expect(toast()).toBeUndefined();
  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('$123,450');
});

// Each row clears one more obstacle than the row before. The first has all three in its way and
// must be stopped by identity, the second by the second factor, the third by the suspension; in
// the last the suspension has run out. This pins the order of the guards.
test.each([
  ['proves their identity', { VerifiedLevel: 1, SuspendWithdrawalTo: '2099-01-01T00:00:00Z' }, 'Verify now'],
  ['turns the second factor on', { SuspendWithdrawalTo: '2099-01-01T00:00:00Z' }, 'Enable 2FA now'],
  ['waits', { TwoFAOn: true, SuspendWithdrawalTo: '2099-01-01T00:00:00Z' }, 'OK'],
  ['withdraws', { TwoFAOn: true, SuspendWithdrawalTo: '2020-01-01T00:00:00Z' }, undefined],
])('who wants to withdraw first %s', async (_case, profile, button) => {
  Object.assign(ada().profile, profile);
  await openTab();
  await choose('Withdraw');
  if (button) await screen.findByText(button);
  // Somebody who is stopped stays on the tab; a row without a button must reach the form.
  await waitFor(() => expect(getCurrentRoute()?.name).toBe(button ? 'CRYPTO' : 'WITHDRAW_CRYPTO_FORM'));
});

test('who turns the second factor on for a withdrawal is led on to it', async () => {
  Object.assign(ada().profile, { TwoFAOn: false, SuspendWithdrawalTo: '' });
  await openTab();
  await choose('Withdraw');
  await pressToOpen(
    await screen.findByText('Enable 2FA now'),
    () => import('../auth/authenticatorSetup/GoogleAuthenticationEnable'),
  );
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION_ENABLE'));
  // The destination and its coin travel along as parameters, so that the setup screen knows where
  // to go on to.
  expect(getCurrentRoute()?.params).toMatchObject({
    nextScreen: 'WITHDRAW_CRYPTO_FORM',
    nextParams: { crypto: { Symbol: expect.any(String) } },
  });
});

test('of two quick choices the first one counts', async () => {
  await openTab();
  await fireEvent.press(await card('LTC'));
  const deposit = await screen.findByRole('button', { name: /^Deposit/ });
  const withdraw = screen.getByRole('button', { name: /^Withdraw/ });
  // The second press doesn't wait for the first to take effect, and it still must not replace the
  // deposit by a withdrawal.
  await Promise.all([fireEvent.press(deposit), fireEvent.press(withdraw)]);
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('CRYPTO_DEPOSIT'));
  await screen.findByText('LTC Deposit Address');
  // It was never held free: the minimum is the coin's own.
  await screen.findByText('0.1 LTC');
});

test('another coin pays the interest, everywhere at once; a failure is told', async () => {
  await visit('ada@example.com', { name: 'CRYPTO_INVEST' });
  const save = async () => {
    await fireEvent.press(await screen.findByRole('button', { name: 'Settings: ETH' }));
    await fireEvent.press(await screen.findByRole('radio', { name: /^QOX/ }));
    await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  };
  backend.world.faults.add({ path: 'collateral-address', kind: 'refuse', status: 500 });
  await save();
  await waitFor(() => expect(toast()).toMatchObject({ message: 'common.error', no_send_report: true }));
  const row = () => screen.getByRole('button', { name: /^ETH/ });
  // After the failure the row must still name the old coin.
  expect(within(row()).getByText('ETH (3.56% APY)')).toBeTruthy();

  await layerGone();
  await save();
  await waitFor(() => expect(within(row()).getByText('QOX (4.50% APR)')).toBeTruthy());
  // The backend is asked as well, since the row alone could show a choice that was never stored.
  expect(payCoinOf(backend.world, ada(), coinBySymbol('ETH') as Coin)?.Symbol).toBe('QOX');

  // Also before there is any of the coin.
  await visit('new@example.com', { name: 'CRYPTO_INVEST' });
  await layerGone();
  await save();
  await waitFor(() => expect(within(row()).getByText('QOX (4.50% APR)')).toBeTruthy());
});
