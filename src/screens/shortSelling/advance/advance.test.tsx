/*
 * Plays the transfer, short sale and repayment screens against a backend that runs inside the
 * test, and checks each action twice: by what the customer is told, and by what the backend's
 * accounts and ledger hold afterwards. Prices, country and clock are set once for all tests, so a
 * test that changes the country or the price of the dollar coin puts it back itself, while `begin`
 * restores the price of bitcoin. Tests compare with values read beforehand, except for the first,
 * which expects an exact list of movements and so needs accounts without any.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import BigNumber from 'bignumber.js';
import { placeOf } from '../../../../backend/areas/outside';
import { accountOf, accountsOf, fund, heldBy } from '../../../../backend/areas/shortSelling/book';
import { pairByID } from '../../../../backend/areas/shortSelling/offer';
import { borrow } from '../../../../backend/areas/shortSelling/trades';
import { backendForTests, takeEveryCaptcha } from '../../../../backend/forTests';
import { reload } from '../../../api';
import { answered, toast } from '../../../api/forTests';
import { leave, pressToOpen, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const email = 'beginner@example.com';
/**
 * A function, like the readers below, so that every use looks at the backend's present state and
 * not at what it was when the file loaded.
 */
const customer = () => backend.world.customerByEmail(email)!;
const bitcoin = pairByID(1)!;
const account = (isDemo = false) => accountOf(backend.world, customer(), isDemo, bitcoin);
const held = (isDemo = false) => heldBy(backend.world, account(isDemo)).toNumber();
/**
 * Whole cents as a plain number, so that sums compare exactly; `500_00` in a test is 500 dollars
 * and no cents.
 */
const cents = () => backend.world.ledger.balance(customer().ID).times(100).dp(0).toNumber();
/**
 * Covers the live accounts only, one account after the other, with each account's movements in
 * their own order.
 */
const movements = () =>
  accountsOf(backend.world, customer(), false).flatMap((one) => one.movements.map(({ type }) => type));

type Way = 'SHORT_SELLING_ADVANCE' | 'SHORT_SELLING_ADVANCE_REPAYMENT' | 'SHORT_SELLING_ADVANCE_TRANSFER';
/**
 * The cast switches off the check of route against params, so a wrong param shows up only when the
 * test runs.
 */
const open = (name: Way, params: object = {}) => visit(email, { name, params } as never);
const field = (name: string) => screen.findByTestId(name);
const type = async (name: string, text: string) => fireEvent.changeText(await field(name), text);
/**
 * Waits for the button first, because a press on a disabled one does nothing and the test would
 * fail later, at a less telling place. The field is then looked up again, as it may have been
 * drawn anew.
 */
const press = async (name: string) => {
  await waitFor(async () => expect(await field(name)).toBeEnabled());
  await fireEvent.press(await field(name));
};
/**
 * Without a toast the match throws, and `waitFor` simply tries again. A plain string matches as a
 * part of the message.
 */
const told = (text: string | RegExp) => waitFor(() => expect(toast()?.message).toMatch(text));

beforeAll(() => {
  takeEveryCaptcha(backend.world);
  // While the clock stands, no interest grows between two steps, so the expected amounts can be
  // written out. The test about interest moves it by hand.
  backend.world.clock.stop();
  backend.world.prices.set('BTC', 50_000);
  backend.world.prices.set('USDT', 1);
  placeOf(backend.world).country_code = 'SE';
});
// Runs after a failed test too. Tests that go through several screens also call `leave` between
// them.
afterEach(leave);

/**
 * The direction is whatever the screen is set to: into the short-selling balance at first, out of
 * it once Swap was pressed.
 */
const transfer = async (amount: string) => {
  await type('transferAmount', amount);
  await press('btnTransferShort');
};
/**
 * The first button only opens the confirmation; the second sends the order and leads on to the
 * history screen, whose import is handed to `pressToOpen`.
 */
async function short(coins: string) {
  await type('borrowAmount', coins);
  await press('btnShort');
  await pressToOpen(await field('btnConfirmShort'), () => import('../history/CryptoShortHistory'));
}

test('what comes back is what went in, with the profit and less the fees, to the cent', async () => {
  await open('SHORT_SELLING_ADVANCE_TRANSFER');
  const before = cents();
  await transfer('500');
  await told(/transferred 500 USD to your/);
  expect([cents(), held()]).toEqual([before - 500_00, 500]);
  await leave();

  await open('SHORT_SELLING_ADVANCE');
  await short('0.01');
  await told(/opened a BTC short position/);
  // The whole 500 from the sale arrives, because the selling fee is owed in coins and not taken
  // from the proceeds.
  expect(held()).toBe(1000);
  await leave();

  backend.world.prices.set('BTC', 45_000);
  await open('SHORT_SELLING_ADVANCE_REPAYMENT');
  // 0.01 coins, 0.2 % of them for selling, and 0.2 % of all that for buying back.
  expect(await field('repayAmount')).toHaveDisplayValue('0.01004004');
  await type('repayAmount', '0.005');
  await press('btnRepayShort');
  await told(/repaid 225 USDT of your short position/);
  await leave();

  await open('SHORT_SELLING_ADVANCE_REPAYMENT');
  // Nothing is typed here: the field already holds all that is still owed, and repaying that
  // closes the position.
  await press('btnRepayShort');
  await told(/closed your BTC short position/);
  const left = 1000 - 0.01004004 * 45_000;
  expect(held()).toBeCloseTo(left, 4);
  await leave();

  await open('SHORT_SELLING_ADVANCE_TRANSFER');
  await fireEvent.press(await screen.findByRole('button', { name: 'Swap' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'MAX' }));
  await press('btnTransferShort');
  // 548.1982 is cut and not rounded, which would give 548.20. Less the 500 put in, the customer is
  // 48.19 ahead.
  await told(/transferred 548.19 USDT from your/);
  expect(cents()).toBe(before + 48_19);
  // Five actions, five movements, in the order in which they were taken.
  expect(movements()).toEqual([1, 3, 6, 6, 2]);
});

// With these prices 500 dollars become about 499.80008 or 500.45041 coins, so the balance has
// digits beyond the two decimals of a money amount.
test.each([1.0004, 0.9991])('a pair is emptied to its last unit when a dollar coin costs %s dollars', async (price) => {
  backend.world.prices.set('USDT', price);
  const before = cents();
  const rest = held();
  await open('SHORT_SELLING_ADVANCE_TRANSFER');
  await transfer('500');
  await told(/transferred 500 USD to your/);
  expect(held() - rest).toBeCloseTo(500 / price, 6);
  await leave();

  await open('SHORT_SELLING_ADVANCE_TRANSFER');
  await fireEvent.press(await screen.findByRole('button', { name: 'Swap' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'MAX' }));
  await press('btnTransferShort');
  await told(/USDT from your/);
  // Both are exact: MAX has to take the digits past the second decimal along, and the way there
  // and back may not cost a cent.
  expect([held(), cents()]).toEqual([0, before]);
  backend.world.prices.set('USDT', 1);
});

/** 500 dollars secure 0.005 coins. */
function begin() {
  // Builds the position straight in the backend, without a screen. The coins are worth 250,
  // matched by 250 of collateral, and the fee is 0.2 % of 0.005. The price is set again because
  // other tests move it. The stop price lies above the market, since a short position loses when
  // the price rises.
  const now = backend.world.clock.now();
  const amount = new BigNumber(0.005);
  backend.world.prices.set('BTC', 50_000);
  const own = account();
  fund(backend.world, own, new BigNumber(500), new BigNumber(500), now);
  const sale = { amount, fee: new BigNumber(0.00001), collateral: new BigNumber(250), price: new BigNumber(50_000) };
  borrow(backend.world, own, sale);
  own.stopPrice = 70_000;
}

const coins = () => backend.world.ledger.balance(customer().ID, 'available', 'BTC').toNumber();
/**
 * Posts straight to the ledger, so that there are coins to repay with.
 */
const giveCoins = (amount: number) =>
  backend.world.ledger.post({
    customerID: customer().ID,
    account: 'available',
    asset: 'BTC',
    amount,
    kind: 'deposit',
  });
async function chooseOwnCoins() {
  await fireEvent.press(await screen.findByRole('radio', { name: 'Repay using coin balance' }));
  await screen.findByText('Collateral ');
}

// A row gives the route, the backend path that is to fail, the field, the amount and the button.
// Rows that share a route differ in their path: Swap turns `pairs/convert` into `pairs/recall`,
// and paying with own coins turns `pairs/sell` into `pairs/repay`.
test.each([
  ['a transfer', 'SHORT_SELLING_ADVANCE_TRANSFER', 'pairs/convert', 'transferAmount', '12.5', 'btnTransferShort'],
  ['a short sale', 'SHORT_SELLING_ADVANCE', 'pairs/borrow', 'borrowAmount', '0.001', 'btnShort'],
  ['a repayment', 'SHORT_SELLING_ADVANCE_REPAYMENT', 'pairs/sell', 'repayAmount', '0.001', 'btnRepayShort'],
  ['taking out', 'SHORT_SELLING_ADVANCE_TRANSFER', 'pairs/recall', 'transferAmount', '12.5', 'btnTransferShort'],
  ['own coins', 'SHORT_SELLING_ADVANCE_REPAYMENT', 'pairs/repay', 'repayAmount', '0.001', 'btnRepayShort'],
] as const)('%s that is refused keeps what was typed; one without an answer is looked up', async (...row) => {
  const [name, route, path, amount, typed, button] = row;
  begin();
  if (name === 'own coins') giveCoins(0.003);
  await open(route);
  if (name === 'taking out') await fireEvent.press(await screen.findByRole('button', { name: 'Swap' }));
  if (name === 'own coins') await chooseOwnCoins();
  // Counted after the setup, which records movements of its own.
  const count = movements().length;
  await type(amount, typed);
  const send = async () => {
    await press(button);
    // Only the short sale asks for confirmation. It is pressed twice at once, and the count
    // further down shows that one order came of it.
    if (button !== 'btnShort') return;
    const confirm = await field('btnConfirmShort');
    await Promise.all([fireEvent.press(confirm), fireEvent.press(confirm)]);
    await waitFor(() => expect(screen.queryByTestId('btnConfirmShort')).toBeNull());
  };

  // The message is an arbitrary word that can be recognised: the transfer screen shows it in a
  // toast, the others offer Reload instead.
  const body = { Error: { Code: -9036, Message: 'price' } };
  backend.world.faults.add({ path, kind: 'refuse', status: 400, body });
  await send();
  if (route === 'SHORT_SELLING_ADVANCE_TRANSFER') await told('price');
  else {
    await fireEvent.press(await screen.findByRole('button', { name: 'Reload' }));
    await waitFor(() => expect(screen.queryByText('Reload')).toBeNull());
  }
  expect(await field(amount)).toHaveDisplayValue(typed);
  expect(movements()).toHaveLength(count);

  // Here the backend does carry out the request and only the answer is lost, hence one movement
  // more. The screen may claim neither success nor failure, and points to the history.
  backend.world.faults.add({ path, kind: 'lose' });
  await send();
  await screen.findByText('We didn’t get an answer');
  expect(movements()).toHaveLength(count + 1);
  expect(toast()?.status).not.toBe('SUCCESS');
  await pressToOpen(screen.getByRole('button', { name: 'See history' }), () => import('../history/CryptoShortHistory'));
  // The list that holds it, and not the first one.
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Pending' })).not.toBeSelected());
});

test('own coins repay a part, and leave the collateral alone', async () => {
  begin();
  const before = coins();
  giveCoins(0.003);
  // `account()` hands out the live object, but a BigNumber never changes, so `owed` keeps the debt
  // from before the repayment.
  const [collateral, owed] = [held(), account().owed];
  await open('SHORT_SELLING_ADVANCE_REPAYMENT');
  await chooseOwnCoins();
  await type('repayAmount', '0.003');
  await press('btnRepayShort');
  await told(/repaid 150 USDT of your short position/);
  expect(held()).toBe(collateral);
  // The fee of 0.2 % comes out of the coins given: 0.003 / 1.002 is 0.002994011…, cut to eight
  // decimals.
  expect(owed.minus(account().owed).toNumber()).toBe(0.00299401);
  // `before` was read ahead of the gift, so equality means that all 0.003 coins were spent and no
  // others.
  expect(coins()).toBe(before);
});

test('interest that has grown meanwhile is read anew, and the amount stays', async () => {
  begin();
  await open('SHORT_SELLING_ADVANCE_REPAYMENT');
  await type('repayAmount', '0.001');
  const count = movements().length;
  // One hour in milliseconds. The screen read the debt before it, so what it sends is out of date;
  // the backend has to refuse without recording anything.
  backend.world.clock.move(3_600_000);
  await press('btnRepayShort');
  await screen.findByText(/the interest due on your repayment has changed/);
  expect(movements()).toHaveLength(count);
  await fireEvent.press(screen.getByRole('button', { name: 'Reload' }));
  await waitFor(() => expect(screen.queryByText('Reload')).toBeNull());
  expect(await field('repayAmount')).toHaveDisplayValue('0.001');
  await press('btnRepayShort');
  // 0.001 coins at 50,000.
  await told(/repaid 50 USD/);
  expect(movements()).toHaveLength(count + 1);
});

test('nothing of one mode stands under the other, whatever its answers do', async () => {
  begin();
  await open('SHORT_SELLING_ADVANCE');
  const free = /^[\d,.]+ USDT$/;
  await screen.findByText(free);
  // Refuses a single request, so the later press on Try again gets through.
  backend.world.faults.add({ path: 'collateral-pairs/users', kind: 'refuse', status: 500 });
  const choose = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
  await choose('Demo');
  await screen.findByText('Try again');
  // The live figure must be gone even though no demo figure came to replace it.
  expect(screen.queryByText(free)).toBeNull();
  expect(screen.getByTestId('btnShort')).toBeDisabled();
  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByText(/in your BTCUSDT short-selling demo balance/);

  // The answer about practice money comes when real money is on the screen again.
  await choose('Live');
  await screen.findByText(/^Available short-selling balance/);
  // The demo answer is held back until `answered` lets it through. The waits for the selected tab
  // make sure that both switches have happened by then, so it arrives while Live is showing.
  const late = backend.world.faults.add({ path: 'collateral-pairs/users', kind: 'hold' });
  await choose('Demo');
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Demo' })).toBeSelected());
  await choose('Live');
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Live' })).toBeSelected());
  await answered(late);
  expect(screen.queryByText(/demo balance/)).toBeNull();
  screen.getByText(/^Available short-selling balance/);
});

test('an order waits for its price, and is told to the last digit', async () => {
  begin();
  await open('SHORT_SELLING_ADVANCE');
  await fireEvent(await field('marketPrice'), 'valueChange', false);
  // The waiting price goes in first, so that typing the coins works out the collateral with it:
  // 0.00123456 × 52,000 / 2 is 32.09856, shown as 32.1.
  await type('expectedPrice', '52000');
  await type('borrowAmount', '0.00123456');
  // Half of what the coins will be worth then.
  expect(await field('collateralRequired')).toHaveDisplayValue('32.1');
  await press('btnShort');
  await screen.findByText('52,000 USDT');
  await pressToOpen(await field('btnConfirmShort'), () => import('../history/CryptoShortHistory'));
  await told(/an order to short 0.00123456 BTC once its price reaches 52,000 USD/);
  const last = account().movements.at(-1);
  expect([last?.state, last?.expectedPrice.toNumber()]).toEqual(['pending', 52_000]);
});

test('nobody in the United States opens a position, whichever way they came', async () => {
  begin();
  placeOf(backend.world).country_code = 'US';
  await open('SHORT_SELLING_ADVANCE');
  await type('borrowAmount', '0.001');
  await press('btnShort');
  // The refusal comes on the first press, before any confirmation is opened.
  await screen.findByText(/only available to customers outside the US/);
  expect(screen.queryByTestId('btnConfirmShort')).toBeNull();
  placeOf(backend.world).country_code = 'SE';
});

test('without a balance nothing is moved, until it can be told', async () => {
  // Enough failures to cover repeated requests as well. An unknown balance shows as dashes and not
  // as zero, and keeps the button off until a retry succeeds.
  backend.world.faults.add({ path: 'get-available-withdraw', kind: 'refuse', status: 500, times: 9 });
  await open('SHORT_SELLING_ADVANCE_TRANSFER');
  await screen.findByText('---');
  expect(await field('btnTransferShort')).toBeDisabled();
  backend.world.faults.clear();
  await fireEvent.press(await screen.findByText('Try again'));
  await waitFor(() => expect(screen.queryByText('---')).toBeNull());
  expect(await field('btnTransferShort')).toBeEnabled();
});

test('taking money out lowers a stop loss that the rest can no longer bear', async () => {
  begin();
  // `Object.assign` changes the account itself and returns it; the number taken out of it stays at
  // 1,000,000 for the comparison.
  const { stopPrice } = Object.assign(account(), { stopPrice: 1_000_000 });
  await open('SHORT_SELLING_ADVANCE_TRANSFER');
  await fireEvent.press(await screen.findByRole('button', { name: 'Swap' }));
  await type('transferAmount', '100');
  await press('btnTransferShort');
  await told(/transferred 100 USDT from your/);
  expect(account().stopPrice).toBeLessThan(stopPrice);
  // Still above the market price, as a stop at or below it would close the position at once.
  expect(account().stopPrice).toBeGreaterThan(50_000);
});

test('when the position closes by itself, no other one is repaid in its place', async () => {
  begin();
  const ether = accountOf(backend.world, customer(), false, pairByID(2)!);
  fund(backend.world, ether, new BigNumber(500), new BigNumber(500));
  const price = new BigNumber(backend.world.prices.of('ETH')!);
  borrow(backend.world, ether, { amount: new BigNumber(0.1), fee: new BigNumber(0), collateral: price.div(10), price });
  // Far out of reach, so that only the bitcoin position closes.
  ether.stopPrice = 1e6;
  await open('SHORT_SELLING_ADVANCE_REPAYMENT', { pair: { ID: 1 } });
  await waitFor(async () => expect(await field('btnRepayShort')).toBeEnabled());
  // The price goes past the stop while the screen is open. After the reload the form must be
  // empty, although the ether loan is still there to be offered.
  account().stopPrice = 51_000;
  backend.world.prices.set('BTC', 52_000);
  await act(() => reload());
  await screen.findByText(/any outstanding crypto loan/);
  expect(screen.queryByTestId('repayAmount')).toBeNull();
  expect(await field('btnRepayShort')).toBeDisabled();
});
