/*
 * Drives the swap screen against the test backend, from the typed amount through the preview to
 * the order, and checks what the ledger, the toast and the route say afterwards. Many tests plant
 * a fault in a request first, to see how the screen takes a refusal, a lost answer or a late
 * price. One backend and one customer serve the whole file, so earlier swaps stay in the balance
 * and counts are compared with those from before.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { settingsOf } from '../../../backend/areas/system';
import { backendForTests, takeEveryCaptcha } from '../../../backend/forTests';
import { toast } from '../../api/forTests';
import { getCurrentRoute } from '../../navigation';
import { leave, visit } from '../../navigation/forTests';
import { store } from '../../store';
import { setSystemConfig } from '../../store/account';

const backend = backendForTests();
/** Holds nothing but a thousand ADA. */
const email = 'new@example.com';
const create = { path: 'collateral-swap/create', method: 'POST' };

const customer = () => backend.world.customerByEmail(email)!;
/**
 * A swap is posted as two entries, one for each coin, hence the half.
 */
const swaps = () => backend.world.ledger.of(customer().ID, { kind: 'swap' }).length / 2;
const held = (symbol: string) => backend.world.ledger.balance(customer().ID, 'available', symbol);

const amount = () => screen.findByLabelText('Amount');
const type = async (text: string) => fireEvent.changeText(await amount(), text);
const preview = () => fireEvent.press(screen.getByTestId('btnPreview'));
/** While a new price is on its way, nothing can be ordered. */
const exchangeButton = async () => {
  await waitFor(() => expect(screen.getByTestId('btnExchange')).toBeEnabled());
  return screen.getByTestId('btnExchange');
};
const exchange = async () => fireEvent.press(await exchangeButton());

beforeAll(() => {
  // Nothing earns interest meanwhile.
  backend.world.clock.stop();
  const entry = { customerID: customer().ID, asset: 'ADA', account: 'available', kind: 'deposit' };
  backend.world.ledger.post({ ...entry, amount: 1000 });
});
beforeEach(async () => {
  takeEveryCaptcha(backend.world);
  await visit(email, { name: 'CRYPTO_SWAP_GROUP' });
  // The cards are drawn only once the coins are loaded; before that there is no field to type
  // into.
  await screen.findByText(/ ADA =$/);
});
afterEach(leave);

test('what was promised is what the balance gains, once for two taps', async () => {
  const [before, pay, gain] = [swaps(), held('ADA'), held('USDT')];
  await type('100');
  await preview();
  // The amount as it is written on the sheet, so the ledger's gain must match it to the last
  // digit.
  const promised = (await screen.findByTestId('swapReceived')).props.children;
  const button = await exchangeButton();
  // Both presses start before either is awaited, as in a fast double tap.
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  await waitFor(() => expect(toast()).toMatchObject({ message: 'common.message.success', status: 'SUCCESS' }));
  expect(swaps()).toBe(before + 1);
  expect(pay.minus(held('ADA')).toFixed()).toBe('100');
  expect(held('USDT').minus(gain).toFixed()).toBe(promised);
  expect((await amount()).props.value).toBe('');
  expect(screen.queryByText('Required')).toBeNull();
});

test('nothing is promised before the fee is known, and it is asked for again', async () => {
  await type('100');
  backend.world.faults.add({ path: 'system/configs', kind: 'refuse', status: 500 });
  // Forgets the fee that the visit has loaded, so the refused request leaves the screen without
  // one.
  await act(() => store.dispatch(setSystemConfig(undefined)));
  await preview();
  expect(await screen.findByTestId('btnExchange')).toBeDisabled();
  expect(screen.queryByTestId('swapReceived')).toBeNull();
  // The second preview renews the price, and with a new `until` the screen asks for the missing
  // fee once more.
  await preview();
  await screen.findByTestId('swapReceived');
  expect(screen.getByTestId('btnExchange')).toBeEnabled();
});

test('a refusal is told, and the preview is there again', async () => {
  await type('100');
  await preview();
  const body = { Error: { Code: -9000, Message: 'We are short of %s.' } };
  backend.world.faults.add({ ...create, kind: 'refuse', status: 400, body });
  await exchange();
  await waitFor(() => expect(toast()).toMatchObject({ message: 'We are short of USDT.', no_send_report: true }));
  expect(await screen.findByTestId('btnExchange')).toBeEnabled();
  expect((await amount()).props.value).toBe('100');
});

test('after the platform has changed its fee, the next try is carried out with the new one', async () => {
  const before = swaps();
  await type('100');
  // Changed behind the screen's back: the preview still counts with the old fee, the order is
  // refused, and the refusal makes the screen load the new one.
  settingsOf(backend.world).API_COLLATERAL_SWAP_FEE_RATE = '2';
  await preview();
  await exchange();
  await waitFor(() => expect(toast()).toMatchObject({ no_send_report: true }));
  await screen.findByText('Fee: 2%');
  await exchange();
  await waitFor(() => expect(swaps()).toBe(before + 1));
  // Put back because the later tests share this backend.
  settingsOf(backend.world).API_COLLATERAL_SWAP_FEE_RATE = '0.5';
});

test('coins that were spent elsewhere aren’t offered for another try, however late that is told', async () => {
  await type('600');
  await preview();
  const button = await exchangeButton();
  const entry = { customerID: customer().ID, asset: 'ADA', account: 'available', kind: 'deposit' };
  // The 600 was covered at first: 1000 less the two swaps of 100 above leaves 800. Taking 500 away
  // leaves 300, which is too little.
  backend.world.ledger.post({ ...entry, amount: -500 });
  // The screen must wait for the new balance before it previews again, or the old one would still
  // allow the 600.
  backend.world.faults.add({ path: 'collateral-balance', kind: 'delay', delay: 300, times: 2 });
  await fireEvent.press(button);
  await screen.findByText(/make sure your balance is sufficient.*Deposit here/);
  backend.world.ledger.post({ ...entry, amount: 500 });
});

test('a lost answer claims nothing, and leaves no order ready for another tap', async () => {
  const before = swaps();
  await type('100');
  await preview();
  // The order is carried out and only its answer goes missing, so the count below still rises by
  // one.
  backend.world.faults.add({ ...create, kind: 'lose' });
  await exchange();
  await screen.findByText(
    'Your coins may have been swapped all the same. Please look at your swaps before you try again.',
  );
  expect(swaps()).toBe(before + 1);
  expect(toast()).toBeUndefined();
  expect((await amount()).props.value).toBe('');
  await fireEvent.press(screen.getByText('See my swaps'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('CRYPTO_SWAP_HISTORY'));
});

test('without a second factor the way leads there', async () => {
  await type('100');
  await preview();
  // The same code as `SECOND_FACTOR_MISSING` in the screen, which answers it with an alert instead
  // of a toast.
  const body = { Error: { Code: -1097, Message: 'require 2fa' } };
  backend.world.faults.add({ ...create, kind: 'refuse', status: 400, body });
  await exchange();
  await fireEvent.press(await screen.findByText('Enable 2FA now'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('GOOGLE_AUTHENTICATION_ENABLE'));
  expect(toast()).toBeUndefined();
});

test('no order can be given before the pair has its own price', async () => {
  await type('100');
  const price = backend.world.faults.add({ path: 'collateral-price', kind: 'hold' });
  await fireEvent.press(screen.getByLabelText('Swap the other way round'));
  // Now paid in USDT, which the account has only from the swaps of earlier tests.
  await type('10');
  await preview();
  expect(await screen.findByTestId('btnExchange')).toBeDisabled();
  price.letGo();
  await waitFor(() => expect(screen.getByTestId('btnExchange')).toBeEnabled());
});

test('a price of long ago buys nothing', async () => {
  await type('100');
  // Taken before the spy is set, as the mock would otherwise call itself without end.
  const { now } = Date;
  // Two minutes ahead, while a price is renewed every half minute, so the one on hand is outdated.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 120_000);
  const price = backend.world.faults.add({ path: 'collateral-price', kind: 'hold' });
  await preview();
  expect(await screen.findByTestId('btnExchange')).toBeDisabled();
  price.letGo();
  await waitFor(() => expect(screen.getByTestId('btnExchange')).toBeEnabled());
  // Leaves while the clock is still shifted, so that the open screen never sees time jump back.
  await leave();
  clock.mockRestore();
});

test('an amount of nothing, or of too much, opens no sheet', async () => {
  await preview();
  await screen.findByText('Required');
  await type('999999');
  await preview();
  expect(screen.queryByTestId('btnExchange')).toBeNull();
  await fireEvent.press(screen.getByText('Deposit here'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('DEPOSIT_CRYPTO'));
});

test('coins that can’t be told are asked for again, and never read as zero', async () => {
  // The common setup has already opened the screen; it is left and visited again so that the fault
  // meets a first request for the balance.
  await act(leave);
  backend.world.faults.add({ path: 'collateral-balance', kind: 'drop' });
  await visit(email, { name: 'CRYPTO_SWAP_GROUP' });
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(/ ADA =$/);
});
