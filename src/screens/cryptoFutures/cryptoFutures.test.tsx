/*
 * Drives the futures screens through a backend for tests, pressing buttons by their names as a
 * customer would. Faults are added to chosen requests to have them refused, lost, held or dropped,
 * and the outcome is read from the screen, the toast, the alert and the ledger. The backend is
 * shared by all tests, so money is compared with a balance taken at the start of a test and the
 * price is set anew before each one.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { futuresExchange } from '../../../backend/areas/cryptoFutures/book';
import type { Fault } from '../../../backend/faults';
import { backendForTests, takeEveryCaptcha } from '../../../backend/forTests';
import { answered, toast } from '../../api/forTests';
import { navigate, navigationRef } from '../../navigation';
import { leave, visit } from '../../navigation/forTests';
import { appState } from '../../platform/appState';
import { storage } from '../../platform/storage';
import { store } from '../../store';
import { Utils } from '../../utils';

const backend = backendForTests();
const email = 'beginner@example.com';
const orders = 'crypto-future-api/orders';

beforeAll(() => {
  takeEveryCaptcha(backend.world);
  // Prices run only while the application is in front.
  jest.spyOn(appState, 'current').mockReturnValue('active');
});
// Some tests move the price to 62,000 to meet a limit, and the next one must not start from there.
beforeEach(() => backend.world.prices.set('BTC', 60_000));
afterEach(leave);

/** Interest of less than a cent is paid at every moment. */
const dollars = () => backend.world.ledger.balance(backend.world.customerByEmail(email)!.ID).toNumber();
/**
 * Concerns the opening and closing of positions, as both are posted to this path. `more` is spread
 * last, so a test can replace the method as well.
 */
const fault = (kind: Fault['kind'], more: Partial<Fault> = {}) =>
  backend.world.faults.add({ path: orders, method: 'POST', kind, ...more });
/**
 * The result of a closed position is told in an alert, while refusals and successes come as a
 * toast.
 */
const alert = () => store.getState().toast.alert;
/**
 * Waits for the button to appear, so callers needn't wait for a load first.
 */
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => fireEvent.press(await button(name));

/**
 * The button can be on the screen before it may be pressed, hence the wait until it is enabled.
 */
async function open(trial = false) {
  await visit(email, { name: 'CRYPTO_FUTURES', params: { crypto: 'BTC', trial } });
  await waitFor(async () => expect(await button('Price Up Crypto Now')).toBeEnabled());
}
/** Two taps, as impatient people do. */
async function confirm() {
  const confirmation = await button('Confirm');
  await fireEvent.press(confirmation);
  await fireEvent.press(confirmation);
}
/** Two presses at once would count as one. */
async function switchTo(mode: 'Demo' | 'Live') {
  await pause(300);
  await press(`Switch to ${mode}`);
}
/**
 * Opens a position with whatever amount and direction are chosen at that moment.
 */
async function stake() {
  await press('Price Up Crypto Now');
  await confirm();
}
/**
 * The confirmation gets two taps here as well, and a position must still be closed just once.
 */
async function end() {
  await press('Close Order');
  await confirm();
}

// The order of steps matters: a refused opening, a lost one, a refused closing and a lost one, all
// on the same position and balance.
test('a refused position costs nothing and keeps what was chosen; one without an answer is opened once', async () => {
  await open();
  const before = dollars();
  await fireEvent.press(await screen.findByRole('radio', { name: '$50' }));
  fault('refuse', { body: { error: { code: -9000, message: 'The market is closed.' } } });
  await stake();
  await waitFor(() => expect(toast()?.message).toBe('The market is closed.'));
  expect(screen.getByRole('radio', { name: '$50' })).toBeChecked();
  // Two decimals allow a difference of less than half a cent, which leaves room for the interest.
  expect(dollars()).toBeCloseTo(before, 2);

  // The order takes effect although its answer is lost, so the application has to find out what
  // became of it without ordering again.
  fault('lose');
  await waitFor(async () => expect(await button('Price Up Crypto Now')).toBeEnabled());
  await stake();
  expect(await screen.findByText('You win at')).toBeTruthy();
  expect(toast()?.status).toBe('SUCCESS');
  // 50 staked and a fee of 5. A second opening would have taken 110.
  expect(dollars()).toBeCloseTo(before - 55, 2);
  // While a position runs, another can't be opened and its direction can't be changed.
  expect(screen.queryByRole('button', { name: 'Price Up Crypto Now' })).toBeNull();
  expect(screen.getByRole('radio', { name: 'Fall' })).toBeDisabled();

  // A refused closing leaves the position running, which the next `end` relies on to find its
  // button.
  fault('refuse', { body: { error: { code: -9000, message: 'Not now.' } } });
  await end();
  await waitFor(() => expect(toast()?.message).toBe('Not now.'));
  fault('lose');
  await end();
  await waitFor(() => expect(alert()?.des).toBeTruthy());
  // The price hasn't moved, so the 50 come back and the fee of 5 stays paid. Closing twice would
  // show here as a higher balance.
  expect(dollars()).toBeCloseTo(before - 5, 2);
  expect(await button('Price Up Crypto Now')).toBeTruthy();
});

// A live position runs throughout, so anything of it that appears in demo mode is a mistake of the
// screen.
test('nothing of one kind of money stands under the other', async () => {
  await open();
  await stake();
  await screen.findByText('You win at');
  // Matches requests by a part of their address, so just those for demo money fail.
  backend.world.faults.add({ path: 'trial=true', kind: 'refuse', status: 500, times: 2 });
  await switchTo('Demo');
  await button('Try again');
  expect(screen.queryByText('You win at')).toBeNull();
  // As long as the demo position is unknown, the screen may offer neither a running position nor a
  // new one.
  expect(screen.queryByRole('button', { name: 'Price Up Crypto Now' })).toBeNull();
  backend.world.faults.clear();
  await press('Try again');
  expect(await button('Price Up Crypto Now')).toBeTruthy();

  // The answer of the mode that was left comes last.
  const late = backend.world.faults.add({ path: 'trial=false', kind: 'hold' });
  await switchTo('Live');
  await switchTo('Demo');
  await answered(late);
  // The held answer does contain a position, but a live one, and demo is the mode in front.
  expect(screen.queryByText('You win at')).toBeNull();
  await switchTo('Live');
  await screen.findByText('You win at');
  // Closes the live position, so that later tests with the same customer start without one.
  await end();
  await button('Price Up Crypto Now');
});

// Needs a position first, and prices to open it, so the sources of prices are cut off after that.
test('a position can be closed without any price, and tells no result before there is one', async () => {
  await open(true);
  await stake();
  await screen.findByText('You win at');
  await leave();
  await screen.unmount();

  // The last price is kept in storage under this key. With it gone and a socket that delivers
  // nothing, the screen has no price from either source.
  await storage.removeItem('BTCUSDT');
  const socket = jest
    .spyOn(globalThis, 'WebSocket')
    .mockImplementation(() => ({ close: () => undefined }) as WebSocket);
  await visit(email, { name: 'CRYPTO_FUTURES', params: { trial: true } });
  await waitFor(() => expect(screen.getByText('---')).toBeTruthy());
  // The exchange now accepts the order but does not finish it, so there is no closing price to
  // tell a result from.
  futuresExchange(backend.world).isSlow = true;
  await end();
  await waitFor(() => expect(toast()?.message).toMatch('liquidating_des'));
  // An alert would announce a win or a loss that isn't known yet.
  expect(alert()).toBeNull();
  // The exchange belongs to the shared backend, so it is made quick again for the tests that
  // follow.
  futuresExchange(backend.world).isSlow = false;
  socket.mockRestore();
});

// Follows the money through the time between meeting the limit and the closing of the position.
test('a position that has met its limit leaves with a word, and its money is on the balance once it is closed', async () => {
  await open();
  const before = dollars();
  await stake();
  await screen.findByText('You win at');
  backend.world.prices.set('BTC', 62_000);
  // The way to a new position is free at once, before the old one is paid out.
  expect(await button('Price Up Crypto Now')).toBeTruthy();
  await waitFor(() => expect(toast()?.message).toMatch('liquidating_des'));
  // Stake and fee, 11 together, are still missing from the balance while the position is being
  // closed.
  expect(screen.getByText(Utils.formatCoins(before - 11, 'USD'))).toBeTruthy();
  // Lets three seconds pass for the backend, after which the closing is complete.
  backend.world.clock.move(3000);
  // From 11 below the start to 14 above it, the closing has paid 25.
  expect(await screen.findByText(Utils.formatCoins(before + 14, 'USD'))).toBeTruthy();
});

test('a price of yesterday, far beyond a limit, does not hide that the limit is met today', async () => {
  await open(true);
  await stake();
  await screen.findByText('You win at');
  await leave();
  await screen.unmount();

  // Stored as the last known price, which the screen can read before a live one arrives.
  await storage.setItem('BTCUSDT', '70000');
  await visit(email, { name: 'CRYPTO_FUTURES', params: { trial: true } });
  expect(await screen.findByText('60,000 USD')).toBeTruthy();
  // 70,000 lay beyond the limit, but it was no price of today, so the position has to be still
  // there.
  expect(screen.getByText('You win at')).toBeTruthy();
  // Now a live price crosses the limit, and this time the position must go.
  backend.world.prices.set('BTC', 62_000);
  expect(await button('Price Up Crypto Now')).toBeTruthy();
});

test('a captcha that is refused is renewed five times, and the next press works', async () => {
  await open(true);
  await stake();
  await screen.findByText('You win at');
  // Six refusals are the first attempt and its five renewals, so the whole press fails.
  fault('refuse', { body: { error: { code: -1076, message: 'invalid recaptcha' } }, times: 6 });
  await end();
  await waitFor(() => expect(toast()?.message).toBe('common.error'));
  // The position is kept after the failure, or there would be nothing left to close.
  expect(screen.getByText('You win at')).toBeTruthy();
  // All six refusals are used up, so this press gets through.
  await end();
  expect(await button('Price Up Crypto Now')).toBeTruthy();
});

test('customers who may not trade are told so', async () => {
  await visit('ada@example.com', { name: 'CRYPTO_FUTURES', params: {} });
  await waitFor(() => expect(toast()?.message).toBe('crypto_futures.not_offered'));
  // The title must be gone as well, since the screen leads back after the toast.
  expect(screen.queryByText('Crypto Futures')).toBeNull();
});

// Two cases that both end without an order: the backend says there is none, or it can't be
// reached. Only the second offers another try.
test('an order of somebody else is none, which is no fault of the connection', async () => {
  await visit(email, { name: 'CRYPTO_FUTURES_HISTORY_DETAIL', params: { id: '999999' } });
  expect(await screen.findByText('You have no such order.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
  await leave();

  // Replaces the usual POST by GET, as the detail is read and not ordered.
  fault('drop', { method: 'GET', times: 10 });
  // Another id than above, so that the earlier answer can't stand in for this one.
  await visit(email, { name: 'CRYPTO_FUTURES_HISTORY_DETAIL', params: { id: '999998' } });
  expect(await button('Try again')).toBeTruthy();
  expect(screen.queryByText('You have no such order.')).toBeNull();
});

// The list is opened first and lies under the trading screen while the position is opened.
test('a new position stands in the list below as soon as the exchange has opened it', async () => {
  await visit(email, { name: 'CRYPTO_FUTURES_HISTORY' });
  await screen.findByText('No open orders');
  await act(() => navigate('CRYPTO_FUTURES', { crypto: 'BTC' }));
  await waitFor(async () => expect(await button('Price Up Crypto Now')).toBeEnabled());
  await stake();
  await waitFor(() => expect(toast()?.status).toBe('SUCCESS'));
  // Returns to the list that was empty before, without a new visit that would build it afresh.
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('No open orders')).toBeNull());
  await button('Close Order');
});
