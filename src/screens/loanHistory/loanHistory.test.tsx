/*
 * Drives the loan screens against a backend in the same process and checks both what is on screen
 * and what the backend's books hold. The tests work on one backend and one customer, and pick a
 * loan by its amount. Faults, added by path, make the backend refuse, hold, drop or lose an
 * answer. Where a test moves a price, it puts it back at its end, since others read the same
 * prices.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import BigNumber from 'bignumber.js';
import { billOf, loansOf, pledgedFor } from '../../../backend/areas/borrow/book';
import { lineOf } from '../../../backend/areas/borrow/creditLine';
import { balanceOf, coinBySymbol } from '../../../backend/areas/coins';
import { depositsOf, place } from '../../../backend/areas/invest/book';
import { backendForTests } from '../../../backend/forTests';
import { answered, says, toast } from '../../api/forTests';
import { navigate } from '../../navigation';
import { isAt, leave, press, visit } from '../../navigation/forTests';
import { showSystemAlert } from '../../platform/alert';

// Jest hoists this above the imports, so the screens get the mock. It resolves to 1, which
// confirms a question; 0 declines it.
jest.mock('../../platform/alert', () => ({ showSystemAlert: jest.fn(async () => 1) }));

const backend = backendForTests();
const email = 'borrower@example.com';
/**
 * Looked up at each call, so the tests read the customer as the backend has it at that moment.
 */
const rosa = () => backend.world.customerByEmail(email)!;
const held = (symbol: string, account = 'available') =>
  balanceOf(backend.world, rosa(), coinBySymbol(symbol)!, account).toNumber();
/** Her loan of so many dollars. */
const loanOf = (amount: number) => loansOf(backend.world, rosa()).find((loan) => loan.amount.eq(amount))!;
/**
 * The question is read from the last alert when it is called, and is undefined before there was
 * one, so waitFor can poll it.
 */
const [answer, question] = [jest.mocked(showSystemAlert), () => answer.mock.lastCall?.[0].message];

beforeAll(() => {
  // Interest would change her balances meanwhile.
  backend.world.clock.stop();
});
// Clearing drops the recorded calls but keeps the implementation: no test reads the question of
// the one before, and the answer stays 1.
afterEach(async () => {
  answer.mockClear();
  await leave();
});

/**
 * The deposit that the test of redeeming places for its second case.
 */
const investment = { amount: new BigNumber(100), terms: 3, rate: 6.25 };

/**
 * Goes to a tab with a list, because the overview has no rows to press.
 */
const openHistory = async (params = {}) => {
  await visit(email, { name: 'LOAN_HISTORY', params });
  await fireEvent.press(await screen.findByRole('tab', { name: 'Active Terms' }));
};
/** Opens a loan of the list, and in it the band that begins so. */
async function open(amount: string, band?: string | RegExp) {
  // Waiting for "Principal" makes sure that the loan has loaded before a band is looked for.
  await fireEvent.press(await screen.findByText(`${amount} USD`));
  await screen.findByText('Principal');
  // The same text can stand in the list and in the sheet, as "600 USD" does. The sheet is drawn
  // after the list, so the last one found is the band.
  if (band) await fireEvent.press((await screen.findAllByText(band)).at(-1)!);
}
/**
 * Fails unless exactly one field has a label that begins so.
 */
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/^Amount/), text);

test('credit line and isolated loans have lists of their own; a loan that can’t be had is asked for again', async () => {
  await openHistory({ isolated: true });
  await screen.findByText('2,400 USD');
  expect(screen.queryByText('7,500 USD')).toBeNull();
  await fireEvent.press(screen.getByText('Integrated'));
  await screen.findByText('7,500 USD');
  // The detail fails for the press that follows, and the retry has to bring the loan without a new
  // press on the row.
  backend.world.faults.add({ path: 'detail/', kind: 'refuse', status: 500 });
  await fireEvent.press(screen.getByText('7,500 USD'));
  await press('Try again');
  await screen.findByText('2,500 USD (Isolated Loan)');
});

test('nobody reads that nothing is owed while that can’t be told', async () => {
  backend.world.faults.add({ path: 'collateral-credit/summary', kind: 'refuse', status: 500 });
  await visit(email, { name: 'LOAN_HISTORY' });
  const again = await screen.findByRole('button', { name: 'Try again' });
  // The pattern finds any text that ends in USD, so even a "0 USD" would fail here.
  expect(screen.queryByText(/ USD$/)).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();
  await fireEvent.press(again);
  await screen.findByRole('switch');
});

// Each case holds the button pressed, the fault, the position in which the switch must end and the
// message. The one that switches on comes last, so the others all find it off.
test.each([
  ['No', undefined, false, undefined],
  ['Yes', { kind: 'refuse', status: 400, body: { Error: { Message: 'Not today.' } } }, false, 'Not today.'],
  ['Yes', { kind: 'drop' }, false, 'loan_history.no_answer'],
  ['Yes', undefined, true, 'common.message.success'],
] as const)(
  'the switch of the credit line tells what the server does: %s, %j',
  async (button, fault, isOn, message) => {
    await visit(email, { name: 'LOAN_HISTORY' });
    const own = await screen.findByRole('switch');
    if (fault) backend.world.faults.add({ path: 'collateral-credit/auto-topup', ...fault });
    await fireEvent(own, 'valueChange', true);
    await screen.findByText(/^Auto top-up enabled\. .* falls to \d/);
    await press(button);
    if (message) await says(message);
    // Screen and book have to agree: after a refusal or a lost connection the switch must be off
    // again, whatever it showed meanwhile.
    await waitFor(() => expect(screen.getByRole('switch').props.value).toBe(isOn));
    expect(lineOf(backend.world, rosa()).isToppedUp).toBe(isOn);
  },
);

test('an isolated match is topped up in its own coin, once, however often the button is pressed', async () => {
  const loan = loanOf(7500);
  const [match] = loan.matches;
  // Taken before anything is sent, because the end of the test looks at the difference.
  const before = pledgedFor(backend.world, loan, match);
  await openHistory();
  await open('7,500', /Isolated Loan/);
  await press('Top-up');
  await isAt('TOPUP_MATCHED_LOAN');
  await screen.findByText('Max Amount');
  const send = screen.getByRole('button', { name: 'Top-up' });
  // Pressed with the field still empty, which the form itself has to stop.
  await fireEvent.press(send);
  await screen.findByText('Required');

  backend.world.faults.add({
    path: 'matched/topup',
    method: 'POST',
    kind: 'refuse',
    status: 400,
    body: { Error: { Message: 'Please wait a moment.' } },
  });
  await type('0.01');
  await fireEvent.press(send);
  await says('Please wait a moment.');
  // A refusal keeps the customer on the form, with the amount still there for the next try.
  await isAt('TOPUP_MATCHED_LOAN');

  await waitFor(() => expect(send).toBeEnabled());
  // Both presses start before either is awaited, so a button that waits for the next render to be
  // disabled could send twice.
  await act(() => Promise.all([fireEvent.press(send), fireEvent.press(send)]));
  await isAt('LOAN_HISTORY');
  // The refused try added nothing and the double press counted once; twice would be 0.02.
  expect(pledgedFor(backend.world, loan, match).minus(before).toNumber()).toBe(0.01);
});

test('a price that has moved refuses an isolation, and the form then knows the new least amount', async () => {
  const [match] = loanOf(800).matches;
  await visit(email, { name: 'ISOLATE_MATCHED_LOAN', params: { matchedLoanId: match!.id } });
  // Reads the least amount from the note, as the customer does: "minimum of 0.0124 BTC" gives
  // "0.0124".
  const least = async () => {
    const text = await screen.findByText(/you need to enter a minimum of/);
    return /minimum of ([\d.]+) BTC/.exec(text.props.children)?.[1] ?? '';
  };
  await fireEvent.press(await screen.findByRole('combobox'));
  await fireEvent.press(await screen.findByRole('radio', { name: /^BTC/ }));
  const before = await least();
  const price = backend.world.prices.of('BTC')!;
  // With each coin worth 5 % less, the same loan needs more of them: 0.01 BTC becomes about
  // 0.01053. The amount read before is now too small.
  backend.world.prices.set('BTC', price * 0.95);
  await type(before);
  await press('Submit');
  await says('This is too little collateral for the loan.');
  // The note has to change without leaving the form, which shows that the limits were loaded again
  // after the refusal.
  await waitFor(async () => expect(Number(await least())).toBeGreaterThan(Number(before)));
  await type(await least());
  await press('Submit');
  // The form was visited directly and not from the list, so leaving it ends here.
  await isAt('ABOUT');
  expect(match!.coin?.Symbol).toBe('BTC');
  backend.world.prices.set('BTC', price);
});

test('a recall whose answer is lost is not offered again, and claims no success', async () => {
  await openHistory({ isolated: true });
  const before = held('ETH');
  await open('2,400', /1,200 USD \(Isolated/);
  await press('Recall excess');
  await isAt('RECALL_EXCESS_MATCHED_LOAN');
  // Unlike a refusal, this fault lets the order through and loses only the answer, as the balance
  // at the end shows.
  backend.world.faults.add({ path: 'matched/recall', method: 'POST', kind: 'lose' });
  await press('MAX');
  // Whatever MAX has filled in is what the balance must rise by.
  const { value } = screen.getByLabelText(/^Amount/).props;
  await fireEvent.press(screen.getByRole('button', { name: 'Recall excess' }));
  await says('loan_history.no_answer');
  await isAt('LOAN_HISTORY');
  // Balances are plain numbers here, so their difference is compared to 8 digits and not exactly.
  expect(held('ETH') - before).toBeCloseTo(Number(value), 8);
});

test('a price that has moved refuses a recall, and the form then knows the new excess', async () => {
  const price = backend.world.prices.of('BTC')!;
  await openHistory();
  await open('7,500', /Isolated Loan/);
  await press('Recall excess');
  await isAt('RECALL_EXCESS_MATCHED_LOAN');
  await press('MAX');
  // Takes the excess from the sentence above the button, so the test follows what is shown and not
  // what the backend knows.
  const most = () => Number(/recall ([\d.]+) BTC/.exec(screen.getByText(/^Are you sure/).props.children)?.[1]);
  const before = most();
  // At a lower price more of the coin is needed as security, so less of it is excess, and the
  // amount filled in by MAX is now too high.
  backend.world.prices.set('BTC', price * 0.95);
  await fireEvent.press(screen.getByRole('button', { name: 'Recall excess' }));
  await says('Please make sure your balance is sufficient.');
  await waitFor(() => expect(most()).toBeLessThan(before));
  await press('MAX');
  await fireEvent.press(screen.getByRole('button', { name: 'Recall excess' }));
  await isAt('LOAN_HISTORY');
  backend.world.prices.set('BTC', price);
});

test('who can’t recall is told why, and stays', async () => {
  await openHistory({ isolated: true });
  await open('500', /500 USD \(Isolated/);
  await press('Recall excess');
  // The reason comes as a system alert, so it is read from the mock and not from the screen.
  await waitFor(() => expect(question()).toMatch(/^Sorry, you can't recall excess on AAVE/));
  await isAt('LOAN_HISTORY');
});

test('a late answer opens nothing for who has left the loan', async () => {
  await openHistory({ isolated: true });
  await open('2,400', /1,200 USD \(Isolated/);
  // The answer is held back while the sheet is closed and another loan is opened, and is let go
  // only after that.
  const late = backend.world.faults.add({ path: 'matched/recall', kind: 'hold' });
  await press('Recall excess');
  await fireEvent.press(screen.getByTestId('backdrop'));
  await waitFor(() => expect(screen.queryByText('Principal')).toBeNull());
  await open('500');
  await answered(late);
  // The late yes may neither navigate nor close the sheet, which shows the other loan by now;
  // hence the look for "Principal" below.
  await isAt('LOAN_HISTORY');
  screen.getByText('Principal');
});

test('nothing is paid at figures that nobody saw', async () => {
  const [match] = loanOf(600).matches;
  backend.world.faults.add({ path: 'matched/pay', kind: 'refuse', status: 500 });
  await openHistory();
  await open('600', '600 USD');
  await press('Pay');
  const again = await screen.findByRole('button', { name: 'Try again' });
  // Without a bill there must be no button that could pay it.
  expect(screen.queryByRole('button', { name: 'Pay' })).toBeNull();
  await fireEvent.press(again);
  await screen.findByText('Late payment fee');
  // The total comes from the backend's own bill, and the screen has to show the same figure.
  const { total } = billOf(backend.world, loanOf(600), match!);
  screen.getByText(`${total} USD`);
  const before = backend.world.ledger.balance(rosa().ID);
  const pay = screen.getByRole('button', { name: 'Pay' });
  await act(() => Promise.all([fireEvent.press(pay), fireEvent.press(pay)]));
  await says('common.message.success');
  await isAt('LOAN_HISTORY');
  expect(match!.state).toBe('repaid');
  // The balance falls by the total once, despite two presses. The amounts are compared as text,
  // which spares a comparison of BigNumber objects.
  expect(before.minus(backend.world.ledger.balance(rosa().ID)).toFixed()).toBe(total.toFixed());
  await waitFor(() => expect(screen.queryByText('600 USD')).toBeNull());
});

test('a loan that was paid elsewhere meanwhile is refused, and its bill makes way for the list', async () => {
  const [match] = loanOf(500).matches;
  await openHistory({ isolated: true });
  await open('500', /500 USD \(Isolated/);
  await press('Repay');
  await screen.findByText('Total repayment');
  // Changes the book behind the bill that is already on screen, as a payment from another device
  // would.
  match!.state = 'repaid';
  await fireEvent.press(screen.getByRole('button', { name: 'Repay' }));
  await says('This loan has been paid.');
  await isAt('LOAN_HISTORY');
  // Set back, so that the loan counts as running again for whoever reads it next.
  match!.state = 'running';
});

test('a request is cancelled once it is confirmed, and leaves the list', async () => {
  await openHistory();
  await open('450');
  // So much has still to be sent.
  screen.getByText('10 LTC');
  // Only the next question is declined. The second press gets the usual 1 and goes through.
  answer.mockResolvedValueOnce(0);
  await press('Cancel');
  expect(loanOf(450).state).toBe('waiting');
  await press('Cancel');
  await says('common.message.success');
  expect(loanOf(450).state).toBe('cancelled');
  await waitFor(() => expect(screen.queryByText('450 USD')).toBeNull());
});

// Each case gives the number of notes about a lower rate, the params of the route and a way to
// read the reward. The last two are functions, so that loans are looked up and the deposit is
// placed when the test runs and not when the table is built.
test.each([
  ['a loan', 1, () => ({ id: loanOf(7500).id }), () => loanOf(7500).reward],
  [
    'an investment',
    0,
    () => ({ id: place(backend.world, rosa(), investment).id, isInvestHistory: true }),
    () => depositsOf(backend.world, rosa())[0]?.reward,
  ],
])('STAR is redeemed on %s, and only once', async (_on, notes, paramsOf, rewardOf) => {
  const stars = () => backend.world.ledger.balance(rosa().ID, 'available', 'STAR').toNumber();
  const before = stars();
  const reward = { user: { balance: before }, config: { borrow_max_rate: 3 } };
  const route = { name: 'REDEEM_STAR', params: { ...paramsOf(), reward } } as const;
  const redeem = async (amount: string) => {
    await fireEvent.changeText(await screen.findByLabelText(/^How many STAR/), amount);
    expect(screen.queryAllByText(/^This will lower your rate/)).toHaveLength(notes);
    const button = screen.getByRole('button', { name: 'Redeem' });
    // Two presses at once, which may redeem only once.
    await act(() => Promise.all([fireEvent.press(button), fireEvent.press(button)]));
  };
  await visit(email, route);
  await redeem('1.5');
  await isAt('ABOUT');
  // 1.5 STAR have left the balance and the rate of the reward is 1.5; if both presses had counted,
  // 3 would be gone.
  expect([before - stars(), rewardOf()?.rate]).toEqual([1.5, 1.5]);

  // Comes back with the same params, which still carry the balance from before the first time.
  await act(async () => navigate(route.name, route.params));
  await redeem('1');
  await waitFor(() => expect(toast()?.message).toMatch(/redeemed on this/));
  await isAt('REDEEM_STAR');
  // Still 1.5 and not 2.5, so the second try has cost nothing.
  expect(before - stars()).toBe(1.5);
});

test('a coin that is still being bought can be given up, unless the exchange is at it', async () => {
  const purchase = loanOf(6400).purchase!;
  const { startedAt } = purchase;
  // The purchase now seems to have begun this very moment, which is too early to give it up. The
  // real start is kept for later.
  purchase.startedAt = backend.world.clock.now();
  await openHistory();
  // The pattern allows for the space that the band's title leaves after the amount when a match is
  // not isolated.
  await open('6,400', /^6,400 USD ?$/);
  await press('Cancel');
  await waitFor(() => expect(question()).toMatch(/try again after 10 minutes$/));
  expect(purchase.state).toBe('pending');

  // With its real start the purchase is old enough, and the same button in the same sheet now
  // works.
  purchase.startedAt = startedAt;
  await press('Cancel');
  await says('common.message.success');
  expect(purchase.state).toBe('cancelled');
  await waitFor(() => expect(screen.queryByText('Principal')).toBeNull());
});

test('no limit of one coin or direction ever stands under another, however slow the answers are', async () => {
  await visit(email, { name: 'CRYPTO_TRANSFER', params: { coin: 'ETH', topUp: true } });
  // Finds the limit by its shape, such as "1.5 ETH", and gives undefined while none is shown.
  const limit = () => screen.queryByText(/^[\d.,]+ [A-Z]{3,5}$/)?.props.children;
  await waitFor(() => expect(limit()).toMatch(/ ETH$/));
  await type('5');
  const late = backend.world.faults.add({ path: 'collateral-credit/topup', kind: 'hold' });
  await fireEvent.press(screen.getByRole('combobox'));
  await fireEvent.press(await screen.findByRole('radio', { name: /^LINK/ }));
  // The answer for LINK is held, so the limit of ETH has to be gone already, and nothing can be
  // sent without one.
  expect(limit()).toBeUndefined();
  expect(screen.getByRole('button', { name: 'Top-up' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('combobox'));
  await fireEvent.press(await screen.findByRole('radio', { name: /^AAVE/ }));
  await waitFor(() => expect(limit()).toMatch(/ AAVE$/));
  // The answer for LINK arrives when AAVE is already chosen, and must not replace its limit.
  await answered(late);
  expect(limit()).toMatch(/ AAVE$/);
  // Five ETH are no five AAVE.
  expect(screen.getByLabelText(/^Amount/).props.value).toBe('');

  // Turns the form round to a recall, which AAVE doesn't allow. Turned back, the top-up must be
  // possible again, so the refusal belongs to one direction only.
  await press('Swap');
  await screen.findByText(/^Sorry, you can't recall excess on AAVE/);
  expect(screen.getByRole('button', { name: 'Recall excess' })).toBeDisabled();
  await press('Swap');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Top-up' })).toBeEnabled());
});

test('an address never stands under the name of another coin', async () => {
  await visit(email, { name: 'TOPUP' });
  const [first] = await screen.findAllByText(/ Deposit Address$/);
  // The first word of the title is the coin: "BTC Deposit Address" gives "BTC". Which one comes
  // first is left open, so the other is chosen to differ from it.
  const symbol = String(first!.props.children).split(' ')[0]!;
  const other = symbol === 'LTC' ? 'SOL' : 'LTC';
  // The address of the second coin fails at first, which is the moment when that of the first
  // could be left standing.
  backend.world.faults.add({ path: 'collateral-address', kind: 'refuse', status: 500 });
  await fireEvent.press(screen.getByRole('combobox'));
  await fireEvent.press(await screen.findByRole('radio', { name: new RegExp(`^${other}`) }));
  await press('Try again');
  await screen.findByText(`${other} Deposit Address`);
  expect(screen.queryByText(`${symbol} Deposit Address`)).toBeNull();
});
