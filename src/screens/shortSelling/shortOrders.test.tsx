/*
 * Drives the short selling screens against a test backend in the same process and compares what
 * the customer is told with what the backend holds. Each test typically opens an order directly in
 * the backend, visits a screen, and adds a fault that refuses, holds or loses an answer. The
 * backend lives through the whole file, so beforeEach restores prices, orders and balance. The
 * central rule under test is that success is told just when it is certain, and that nothing is
 * sent twice.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import BigNumber from 'bignumber.js';
import { placeOf } from '../../../backend/areas/outside';
import { accountOf, heldBy, type Order, ordersOf } from '../../../backend/areas/shortSelling/book';
import { pairByID } from '../../../backend/areas/shortSelling/offer';
import { orderRecord } from '../../../backend/areas/shortSelling/records';
import { borrow, open as openOrder } from '../../../backend/areas/shortSelling/trades';
import { backendForTests, takeEveryCaptcha } from '../../../backend/forTests';
import { answered, toast } from '../../api/forTests';
import { leave, visit } from '../../navigation/forTests';
import { storage } from '../../platform/storage';
import { store } from '../../store';

const backend = backendForTests();
const email = 'beginner@example.com';
/**
 * Looked up at each call, so a test works on the customer as the backend holds it at that moment.
 */
const customer = () => backend.world.customerByEmail(email)!;
const bitcoin = pairByID(1)!;
/**
 * Orders not yet done in one mode, real money unless told otherwise; the tests count these to see
 * what was really opened.
 */
const running = (isDemo = false) => ordersOf(backend.world, customer(), isDemo).filter(({ isDone }) => !isDone);
/**
 * The figures belong together: 0.02 coins at 50,000 make the 1000 of collateral, and with the 500
 * of own money the order holds 1500. Later expectations such as 1600 and 1202.4 build on this, so
 * a change here must be carried through them.
 */
const amounts = { amount: 0.02, fee: 0.00004, collateral: 1000, price: 50_000, own: 500 };
/** 500 dollars secure 0.02 coins, sold at 50,000. */
const open = (isDemo = false) => {
  // Object.fromEntries forgets which keys it was given, hence the cast when the values are spread
  // below.
  const sale = Object.fromEntries(Object.entries(amounts).map(([name, value]) => [name, new BigNumber(value)]));
  return openOrder(backend.world, customer(), isDemo, bitcoin, {
    ...(sale as Record<keyof typeof amounts, BigNumber>),
    stopPrice: 65_000,
    profitPrice: 0,
  });
};

beforeAll(() => {
  takeEveryCaptcha(backend.world);
  // With the clock stopped, interest does not grow during a test unless the test moves the time
  // itself.
  backend.world.clock.stop();
  placeOf(backend.world).country_code = 'SE';
});
beforeEach(() => {
  backend.world.prices.set('BTC', 50_000);
  backend.world.prices.set('USDT', 1);
  // Marks what earlier tests left open as done in both modes, so running() counts the orders of
  // the current test. It writes to the record directly and carries out no trade.
  for (const order of [...running(), ...running(true)]) order.isDone = true;
  const { ledger } = backend.world;
  // Works out the posting that brings the balance to 2500: a balance of 2000 gives 500, one of
  // 3000 gives -500.
  const amount = ledger.balance(customer().ID).minus(2500).negated();
  ledger.post({ customerID: customer().ID, asset: 'USD', account: 'available', kind: 'gift', amount });
});
afterEach(async () => {
  await leave();
  // One test stores a price under this key; left there, it could stand in for the market price in
  // a later test.
  await storage.removeItem('BTCUSDT');
});

/**
 * Reads the alert from the store, so a test can check its text keys and call its buttons without
 * looking for them on the screen.
 */
const alert = () => store.getState().toast.alert;
/**
 * Several buttons of one name can be mounted at once, for example on a screen and on the sheet
 * above it; the last one found is pressed.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
/**
 * A press on a disabled button does nothing in these tests and raises no error, so waiting for the
 * button first avoids a misleading failure further on.
 */
const pressWhenReady = async (testID: string) => {
  await waitFor(() => expect(screen.getByTestId(testID)).toBeEnabled());
  await fireEvent.press(screen.getByTestId(testID));
};
/**
 * While there is no toast the match fails and waitFor tries again; a plain string matches as a
 * part of the message.
 */
const told = (text: string | RegExp) => waitFor(() => expect(toast()?.message).toMatch(text));
const history = (params = {}) => visit(email, { name: 'SHORT_SELLING_BASIC_HISTORY', params });
/**
 * Needs exactly one BTCUSDT row, as findByText fails on several. The opening price is the sign
 * that the sheet has its content.
 */
const openFirst = async () => {
  await fireEvent.press(await screen.findByText('BTCUSDT'));
  await screen.findByText('Opening price');
};
/**
 * Opens the bill and sends it as soon as its button is enabled, which may take until its prices
 * are loaded.
 */
const submitBill = async () => {
  await press('Repay');
  await pressWhenReady('btnCloseShort');
};

describe('opening a simple order', () => {
  // Goes as far as the confirmation and sends nothing yet, so a test can add its fault before the
  // order is created.
  const fill = async () => {
    await visit(email, { name: 'SHORT_SELLING_BASIC' });
    await fireEvent.changeText(await screen.findByTestId('collateralRequired'), '500');
    await pressWhenReady('btnShort');
    await screen.findByTestId('btnConfirmShort');
  };
  const confirm = () => fireEvent.press(screen.getByTestId('btnConfirmShort'));

  // The last column is the number of orders the backend has afterwards. A refused request opens
  // none, while 'lose' lets the backend do its work and drops the answer, so one is open although
  // the app can't know it.
  test.each([
    ['refused', { kind: 'refuse', status: 400, body: { Error: { Code: -2003, Message: 'Too little.' } } }, 0],
    ['worked out by an old price', { kind: 'refuse', status: 400, body: { Error: { Code: -9036 } } }, 0],
    ['without an answer', { kind: 'lose' }, 1],
  ] as const)('%s', async (name, fault, opened) => {
    await fill();
    backend.world.faults.add({ path: 'orders/create', ...fault });
    // A plain refusal arrives as a toast with the backend's own message; the other two cases raise
    // an alert.
    await confirm();
    if (name === 'refused') await told('Too little.');
    else await waitFor(() => expect(alert()).toBeTruthy());
    // The backend's own book is asked, as the screen can't show whether an unanswered request took
    // effect.
    expect(running()).toHaveLength(opened);
    expect(toast()?.status).not.toBe('SUCCESS');
    // What was typed stays, unless it may stand open already.
    expect(screen.getByTestId('collateralRequired')).toHaveDisplayValue(opened ? '' : '500');
  });

  test('two taps open one, with exactly what was typed', async () => {
    await fill();
    const button = screen.getByTestId('btnConfirmShort');
    // Both clicks fall into one act, before React has drawn the button as disabled, so the guard
    // against a second order can't rest on the drawn state alone.
    await act(async () => {
      button.props.onClick?.();
      button.props.onClick?.();
    });
    await told(/opened a BTC short position/);
    const [order, ...others] = running();
    expect(others).toEqual([]);
    // The 500 typed and the 0.02 coins at 50,000 must arrive unrounded.
    expect([order?.own.toNumber(), order?.amount.toNumber()]).toEqual([500, 0.02]);
  });
});

describe('closing a simple order', () => {
  test('an old price can be brought up to date, also while the exchange is out of reach', async () => {
    const order = open();
    // A stored price stands in for the exchange, whose requests are all dropped in this test, and
    // gives the sheet its first 50,000.
    await storage.setItem('BTCUSDT', '50000');
    backend.world.faults.add({ path: 'outside/exchange', kind: 'drop', times: 1000 });
    await history();
    await openFirst();
    await screen.findByText('50,000 USD');
    // Both prices move after the sheet has shown the old one, so the first bill must be turned
    // down.
    backend.world.prices.set('BTC', 55_000);
    backend.world.prices.set('USDT', 0.95);
    await submitBill();
    await waitFor(() => expect(alert()?.des).toMatch(/price has changed/));
    expect(order.isDone).toBe(false);
    // The alert's first button fetches the new prices; the bill is then submitted a second time
    // from the same sheet.
    await act(async () => alert()?.buttons?.[0]?.onPress?.());
    await submitBill();
    await told(/closed your BTC short position/);
    expect(order.isDone).toBe(true);
    // Buying back 0.02008 coins at 55,000 costs 1104.40 dollars, or about 1162.53 USDT at 0.95,
    // which leaves a loss of about 162.53 against the 1000 from the sale. Leaving out the USDT
    // price would give -104.40.
    expect(order.result.toNumber()).toBeCloseTo(1000 - (0.02008 * 55_000) / 0.95, 2);
  });

  test('an interest that has grown is read anew into the open sheet', async () => {
    const order = open();
    await history();
    await openFirst();
    backend.world.faults.add({ path: 'orders/sell', kind: 'refuse', status: 400, body: { Error: { Code: -9035 } } });
    await submitBill();
    await waitFor(() => expect(alert()?.des).toMatch(/interest due on your repayment has changed/));
    // Moves the clock on by one day, 86,400,000 milliseconds, before the alert's button asks
    // again, so the new reading has interest to show.
    backend.world.clock.move(86_400_000);
    await act(async () => alert()?.buttons?.[0]?.onPress?.());
    await screen.findByText('0.00000439 BTC');
    await submitBill();
    await told(/closed your BTC short position/);
    // Once the order is closed, no collateral may be left behind in it.
    expect(heldBy(backend.world, order).toNumber()).toBe(0);
  });

  test('without an answer, nobody says that it is closed', async () => {
    const order = open();
    await history();
    await openFirst();
    backend.world.faults.add({ path: 'orders/sell', kind: 'lose' });
    await submitBill();
    await waitFor(() => expect(alert()?.title).toBe('common.no_answer_title'));
    // The order is closed in the backend, yet the app shows no toast, because it has no proof of
    // that.
    expect(order.isDone).toBe(true);
    expect(toast()).toBeUndefined();
  });
});

// Runs the same two tests for both forms that change an open order. Each entry names the field to
// type into, the path to disturb, and how to read the changed value from the backend before and
// after.
describe.each([
  {
    name: 'a top-up',
    route: 'SHORT_SELLING_BASIC_TRANSFER',
    typed: ['transferAmount', '100'],
    path: 'orders/top-up',
    success: /transferred 100 USD to your BTC/,
    // 1500 is the 1000 from the sale plus 500 of own money; the top-up adds 100.
    read: (order: Order) => heldBy(backend.world, order).toNumber(),
    values: [1500, 1600],
  },
  {
    name: 'a new stop loss',
    route: 'SHORT_SELLING_BASIC_SETTING',
    typed: ['stopPrice', '60000'],
    path: 'orders/price',
    success: /new stop-loss price is 60,000 USD/,
    read: (order: Order) => order.stopPrice,
    values: [65_000, 60_000],
  },
] as const)('$name', ({ route, typed: [field, text], path, success, read, values: [before, after] }) => {
  const fill = async () => {
    const order = open();
    const item = orderRecord(backend.world, order, { host: 'localhost' });
    // Route names and parameters come from a table here, so their types can't be matched to each
    // other; the cast gives up that check.
    await visit(email, { name: route, params: { item } } as never);
    await fireEvent.changeText(await screen.findByTestId(field), text);
    await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
    return order;
  };

  test('refused, it changes nothing and can be sent again; then two taps send it once', async () => {
    const order = await fill();
    // The fault is used up by the first request, so the later one gets through.
    backend.world.faults.add({ path, kind: 'refuse', status: 400, body: { Error: { Code: -1, Message: 'Not now.' } } });
    await press('Submit');
    await told('Not now.');
    expect(read(order)).toBe(before);
    // The typed value has to survive the refusal, or the customer would have to enter it again.
    expect(screen.getByTestId(field)).toHaveDisplayValue(text);
    const button = await screen.findByRole('button', { name: 'Submit' });
    await waitFor(() => expect(button).toBeEnabled());
    // Two clicks in one act again: a top-up sent twice would end at 1700 and not at 1600.
    await act(async () => {
      button.props.onClick?.();
      button.props.onClick?.();
    });
    await told(success);
    expect(read(order)).toBe(after);
  });

  test('without an answer, no success is told', async () => {
    const order = await fill();
    backend.world.faults.add({ path, kind: 'lose' });
    await press('Submit');
    await waitFor(() => expect(alert()?.title).toBe('common.no_answer_title'));
    // The change did take effect in the backend; what the app must not do is say so.
    expect(read(order)).toBe(after);
    expect(toast()).toBeUndefined();
  });
});

test('collateral that secures the order can’t be recalled, the rest can, with new prices', async () => {
  const order = open();
  // The fall from 50,000 to 40,000 makes the debt cheaper and frees collateral: of 1500 held,
  // 297.6 can go and 1202.4 must stay. That remainder is one and a half times 801.6, the price of
  // 0.02004 coins at 40,000.
  backend.world.prices.set('BTC', 40_000);
  const item = orderRecord(backend.world, order, { host: 'localhost' });
  await visit(email, { name: 'SHORT_SELLING_BASIC_TRANSFER', params: { item } } as never);
  await press('Swap');
  await screen.findByText('297.6 USDT');
  await fireEvent.changeText(screen.getByTestId('stopPrice'), '50000');
  // Looking at the other way for a moment costs nothing that was typed.
  await press('Swap');
  // Two swaps lead back to recalling, where the typed stop price must still stand.
  await press('Swap');
  expect(await screen.findByTestId('stopPrice')).toHaveDisplayValue('50000');
  // One hundredth above the limit is refused by the form; the limit itself passes below.
  await fireEvent.changeText(screen.getByTestId('transferAmount'), '297.61');
  await press('Submit');
  await screen.findByText('Must less than 297.6 USDT');
  await fireEvent.changeText(screen.getByTestId('transferAmount'), '297.6');
  await press('Submit');
  await told(/transferred 297.6 USDT from your BTC/);
  expect([heldBy(backend.world, order).toNumber(), order.stopPrice]).toEqual([1202.4, 50_000]);
});

test('a late answer of the demo never shows under real money', async () => {
  open(true);
  // Holds back the demo list so that it arrives after the switch to Live, the order in which a
  // careless screen would mix the modes.
  const late = backend.world.faults.add({ path: 'orders/list', kind: 'hold' });
  await history({ isTrial: true });
  await fireEvent.press(await screen.findByText('Live'));
  await screen.findByText('No records');
  await answered(late);
  // Checked after the held answer has come in; before that, the absence of the row would prove
  // nothing.
  expect(screen.queryByText('BTCUSDT')).toBeNull();
});

test('a balance belongs to its mode, and without one nothing can be ordered', async () => {
  // The practice balance is held and the real one fails, so at this point neither mode has a
  // figure that may be shown.
  const late = backend.world.faults.add({ path: 'collateral-pairs/trials', kind: 'hold' });
  backend.world.faults.add({ path: 'get-available-withdraw', kind: 'refuse', status: 500, times: 10 });
  await visit(email, { name: 'SHORT_SELLING_BASIC', params: { isTrial: true } });
  await fireEvent.press(await screen.findByText('Live'));
  await screen.findByText('Available balance: ');
  await answered(late);
  // Neither of 10,000 practice dollars, nor of an amount of coins.
  expect(screen.getAllByText('---')).toHaveLength(2);
  // Ordering stays blocked as long as the balance is unknown, and a successful retry is enough to
  // release it.
  expect(screen.getByTestId('btnShort')).toBeDisabled();
  backend.world.faults.clear();
  await press('Try again');
  await waitFor(() => expect(screen.getByTestId('btnShort')).toBeEnabled());
});

test('whoever looks at practice orders is led back to a form on practice money', async () => {
  await visit(email, { name: 'SHORT_SELLING_BASIC' });
  await screen.findByText('Available balance: ');
  await press('History');
  await screen.findByText('Done');
  // At once: nobody waits for the highlight to arrive.
  await fireEvent.press(screen.getAllByRole('tab', { name: 'Demo' }).at(-1)!);
  await press('Short crypto now');
  await screen.findByText('Available demo balance: ');
  expect(screen.queryByText('Available balance: ')).toBeNull();
});

test('a real position that is opening closes when its owner turns to practice money', async () => {
  open();
  await history();
  await openFirst();
  // The option hidden also finds tabs that the open sheet hides from accessibility.
  await fireEvent.press(screen.getAllByRole('tab', { name: 'Demo', hidden: true }).at(-1)!);
  await waitFor(() => expect(screen.queryByText('Opening price')).toBeNull());
});

test('an order that was carried out meanwhile opens no sheet, and leaves the list', async () => {
  const account = accountOf(backend.world, customer(), false, bitcoin);
  const sale = { amount: 0.001, fee: 0.000002, collateral: 52, price: 52_000 };
  // Object.values keeps the order in which sale was written, so the names here must follow the
  // same order.
  const [amount, fee, collateral, price] = Object.values(sale).map((value) => new BigNumber(value)) as [
    BigNumber,
    BigNumber,
    BigNumber,
    BigNumber,
  ];
  // The order waits at 52,000, above the market's 50,000, and so is still pending when the list is
  // read.
  borrow(backend.world, account, { amount, fee, collateral, price }, 'above');
  await visit(email, { name: 'SHORT_SELLING_ADVANCE_HISTORY', params: {} });
  const row = await screen.findByText('0.001 BTC');
  // Changes the state behind the app's back: the list still shows the row, and pressing it has to
  // find out that it is out of date.
  account.movements[0]!.state = 'cancelled';
  await fireEvent.press(row);
  await screen.findByText('No records');
  expect(screen.queryByText('Sold amount')).toBeNull();
});
