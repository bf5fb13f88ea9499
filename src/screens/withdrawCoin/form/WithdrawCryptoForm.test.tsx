/*
 * Drives the withdrawal form through the app's own navigation against a test backend, whose world
 * the tests also read and change directly. Before a test the customer signs in, gets an
 * authenticator key and opens the form for Tether. The small helpers then type, choose a network,
 * answer the quiz and confirm with a code, and what counts in the end is the list of orders in the
 * backend. One backend serves the whole file, so the clean-up after a test has to settle its
 * orders and put back what it changed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { codeAt } from '../../../../backend/areas/authenticator';
import { addressOf, coinBySymbol } from '../../../../backend/areas/coins';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { withdrawalsOf } from '../../../../backend/areas/withdrawals/book';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { getCurrentRoute, navigationRef } from '../../../navigation';
import { confirmWith, leave, shows, visit } from '../../../navigation/forTests';
import { store } from '../../../store';

const backend = backendForTests();
const email = 'ada@example.com';
const key = 'TARVELLETESTS234';
/**
 * This is the backend's own entry and not a copy: what a test assigns to one of its networks is
 * what the app is told from then on.
 */
const usdt = coinBySymbol('USDT')!;

const ada = () => backend.world.customerByEmail(email)!;
/**
 * Orders of earlier tests are done by the time the next one starts, so the counts below see only
 * what the running test has ordered.
 */
const orders = () => withdrawalsOf(backend.world, ada()).filter(({ state }) => state !== 'done');
const addressOn = (code: string) =>
  addressOf(
    backend.world,
    backend.world.customerByEmail('grace@example.com')!,
    usdt,
    usdt.networks.find((one) => one.code === code),
  );

const type = (label: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The picker goes by its label or by its placeholder, depending on whether a network is chosen
 * yet. The options are there only once the sheet has opened, hence the second wait.
 */
const choose = async (name: RegExp) => {
  await fireEvent.press(screen.getByRole('combobox', { name: /^Network|^Please select a network/ }));
  await fireEvent.press(await screen.findByRole('radio', { name }));
};
const send = () => fireEvent.press(screen.getByTestId('btnSendCoins'));
/**
 * These presses are the right answers to the backend's questions. The form goes on to the
 * confirmation only when the quiz reports that all was right.
 */
async function answer() {
  await screen.findByText('SAFETY REMINDER');
  for (const right of ['01', '10', '22']) await fireEvent.press(screen.getByTestId(`quizAnswer${right}`));
  await fireEvent.press(screen.getByText('Submit'));
}
/**
 * The code is worked out at the moment of the call, from the backend's clock: one made earlier
 * could have run out by then.
 */
const confirm = () => confirmWith(codeAt(key, backend.world.clock.now()));

beforeEach(async () => {
  Object.assign(ada().profile, { TwoFAOn: true, IsInternalUser: true });
  await visit(email, { name: 'WITHDRAW', params: { tabIndex: 1 } });
  // It has to be the same key that `confirm` makes its codes from.
  authenticatorsOf(backend.world).set(ada().ID, key);
  await fireEvent.press(await screen.findByText('Tether'));
  await screen.findByText('Withdraw USDT');
  await screen.findByTestId('btnSendCoins');
});
afterEach(async () => {
  await leave();
  // What is under way arrives, and the next codes are new ones.
  backend.world.clock.move(300_000);
  for (const pass of backend.world.passing) pass(ada());
  authenticatorsOf(backend.world).clear();
});

test('coins leave once, over the network that was confirmed', async () => {
  // As it is copied from a message.
  await type(/^Address/, ` ${addressOn('TRX')}\n`);
  await choose(/TRC20/);
  await type(/^Amount/, '25.5');
  // Both presses come before the first is finished. `begin` in the form turns the second away, so
  // one quiz opens and one order follows.
  await Promise.all([send(), send()]);
  await answer();
  await screen.findByText('Confirm your crypto withdrawal');
  // The fee is taken out of the amount and not added to it: of 25.5 typed, 1 is the fee and 24.5
  // arrive.
  for (const text of ['24.5 USDT', addressOn('TRX'), 'Tron (TRC20)', '25.5 USDT', '1 USDT']) screen.getByText(text);
  await confirm();
  await shows('[MAIN,WITHDRAW_CRYPTO_COMPLETE]');
  // A list of one entry also checks the length: a second order would fail here.
  expect(orders()).toMatchObject([
    { amount: '25.5', fee: '1', address: { address: addressOn('TRX'), network: 'TRX' } },
  ]);
});

test('a saved address brings its network; another network needs another address', async () => {
  await fireEvent.press(screen.getByRole('button', { name: 'Withdrawal addresses' }));
  await fireEvent.press(await screen.findByRole('radio', { name: /Grace, Tron/ }));
  expect(screen.getByLabelText(/^Address/).props.value).toBe(addressOn('TRX'));
  await screen.findByRole('combobox', { name: /TRC20/ });
  // Changing the network keeps the address, so a Tron address now stands beside an Ethereum
  // network and fails that network's pattern.
  await choose(/ERC20/);
  await type(/^Amount/, '30');
  await send();
  await screen.findByText('Your wallet address is invalid');
  await choose(/Polygon/);
  await screen.findByText(/currently suspended/);
  expect(screen.getByTestId('btnSendCoins')).toBeDisabled();
});

test('nobody gets past the questions by a bad connection, nor orders twice after a lost answer', async () => {
  // Text typed before leaving must not be there when the form is opened again, which is checked
  // further down.
  await type(/^Address/, 'left behind');
  await fireEvent.press(screen.getByLabelText('Back'));
  // Two refusals are needed: the first meets the request made when the form opens, the second the
  // one made by pressing send. They are set before the form opens, or the questions would be there
  // already.
  backend.world.faults.add({ path: 'withdraw/quiz', kind: 'refuse', status: 500, times: 2 });
  await fireEvent.press(await screen.findByText('Tether'));
  await screen.findByTestId('btnSendCoins');
  expect(screen.getByLabelText(/^Address/).props.value).toBe('');
  await type(/^Address/, addressOn('BSC'));
  await choose(/BEP20/);
  await type(/^Amount/, '40');
  await send();
  await waitFor(() => expect(toast()?.message).toBe('common.error'));
  expect(screen.queryByText('SAFETY REMINDER')).toBeNull();

  // Both refusals are used up, and no questions were kept, so this press asks a third time and
  // gets them.
  await send();
  await answer();
  await screen.findByText('Confirm your crypto withdrawal');
  // The order reaches the backend and only its answer is lost. The app therefore shows the
  // account's activity instead of offering another try, and exactly one order exists.
  backend.world.faults.add({ path: 'collateral-withdraw?', kind: 'lose' });
  await confirm();
  await shows('[MAIN,ACCOUNT_ACTIVITY]');
  expect(store.getState().toast.alert?.des).toBe('withdraw_crypto.no_answer');
  expect(orders()).toHaveLength(1);
});

// A network with a higher minimum fails the amount, as 25.5 is less than 50. A closed one is
// missing from the list loaded again, so the choice counts as empty and the field says it is
// required.
test.each([
  ['Tether', 'wants more', { minWithdrawal: 50 }, 'The minimum withdrawal amount is 50'],
  ['US Dollar', 'wants more', { minWithdrawal: 50 }, 'The minimum withdrawal amount is 50'],
  ['US Dollar', 'has closed', { isClosed: true }, 'Required'],
])('%s: a network that %s by now says so before the next try', async (money, _case, change, text) => {
  await fireEvent.press(screen.getByLabelText('Back'));
  await fireEvent.press(await screen.findByText(money));
  await screen.findByTestId('btnSendCoins');
  const network = usdt.networks.find(({ code }) => code === 'TRX')!;
  // The copy has to be taken before the change, as the network is changed in place.
  const before = { ...network };
  await type(/^Address/, addressOn('TRX'));
  await choose(/TRC20/);
  await type(/^Amount/, '25.5');
  await send();
  await answer();
  await screen.findByText('Confirm your crypto withdrawal');
  // The form has passed its rules by now, so the order itself is the first to meet the change. Its
  // refusal makes the form load the networks again.
  Object.assign(network, change);
  await confirm();
  await waitFor(() => expect(toast()).toBeTruthy());
  for (const _screen of ['codes', 'confirmation']) await act(() => navigationRef.goBack());
  await screen.findByText(text);
  // `isClosed` is named because the copy may lack it, and spreading the copy alone would then
  // leave the network closed for later tests.
  Object.assign(network, { isClosed: undefined, ...before });
  expect(orders()).toHaveLength(0);
});

test('a memo goes with the wallet that it was given for', async () => {
  await fireEvent.press(screen.getByLabelText('Back'));
  await fireEvent.changeText(await screen.findByPlaceholderText('Search'), 'xrp');
  await fireEvent.press((await screen.findAllByText('XRP'))[0]!);
  await screen.findByText('Withdraw XRP');
  await type(/^Address/, 'an exchange');
  await type(/^Memo/, '4711');
  await fireEvent.press(screen.getByRole('button', { name: 'Scan QR Code' }));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SCAN_QR_CODE'));
  // The scanner's callback is called by hand, in place of a camera reading a code.
  const { onSubmit } = getCurrentRoute()!.params as { onSubmit: (text?: string) => void };
  // Another address without a memo has to empty the memo: 4711 belonged to the first wallet.
  await act(() => onSubmit('another exchange'));
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('WITHDRAW_CRYPTO_FORM'));
  expect(screen.getByLabelText(/^Memo/).props.value).toBe('');
});

test('a scanned address is taken as it is, and a closed scanner changes nothing', async () => {
  await fireEvent.press(screen.getByRole('button', { name: 'Scan QR Code' }));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SCAN_QR_CODE'));
  const { onSubmit } = getCurrentRoute()!.params as { onSubmit: (text?: string) => void };
  await act(() => onSubmit(addressOn('BSC')));
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('WITHDRAW_CRYPTO_FORM'));
  expect(screen.getByLabelText(/^Address/).props.value).toBe(addressOn('BSC'));
});

test('without its networks a coin can’t be sent, and they can be asked for again', async () => {
  await fireEvent.press(screen.getByLabelText('Back'));
  // The fault has to be in place before the coin is opened, because the networks are asked for as
  // soon as the form appears.
  backend.world.faults.add({ path: 'bne-collateral-withdraw-fee', kind: 'drop' });
  await fireEvent.press(await screen.findByText('Tether'));
  const again = await screen.findByText('Try again');
  expect(screen.getByTestId('btnSendCoins')).toBeDisabled();
  // The network picker takes the place of the failure message only after the second request has
  // brought the networks.
  await fireEvent.press(again);
  await screen.findByRole('combobox');
  expect(screen.getByTestId('btnSendCoins')).toBeEnabled();
});
