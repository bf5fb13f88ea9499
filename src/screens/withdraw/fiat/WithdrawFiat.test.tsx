/*
 * Runs the withdrawal screens against a simulated backend, from the amount to the finished order.
 * `opened` prepares a customer and waits for the form; the small helpers then press and type as a
 * customer would, and `orders` reads from the backend's book what really arrived. The world is
 * shared by all the tests, so orders and profile changes outlive the test that made them;
 * `afterEach` moves the clock on and clears the authenticators. Faults that refuse, hold or lose
 * an answer are added by path.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { codeAt } from '../../../../backend/areas/authenticator';
import { banksOf } from '../../../../backend/areas/bank';
import { authenticatorsOf } from '../../../../backend/areas/secondFactor';
import { withdrawalsOf } from '../../../../backend/areas/withdrawals/book';
import { backendForTests } from '../../../../backend/forTests';
import { WithdrawServices } from '../../../api';
import { answered, toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { confirmWith, leave, openScreens, shows, visit } from '../../../navigation/forTests';
import { store } from '../../../store';

const backend = backendForTests();
/**
 * Registered with the backend in `opened` and used again in `confirm`, so both sides work out the
 * same code.
 */
const key = 'TARVELLETESTS234';

const customer = (email: string) => backend.world.customerByEmail(email)!;
const ada = 'ada@example.com';
const grace = 'grace@example.com';
/**
 * Leaves out withdrawals that are done, so a test sees those still on their way.
 */
const orders = (email = ada) => withdrawalsOf(backend.world, customer(email)).filter(({ state }) => state !== 'done');
/**
 * The second factor is switched on before the visit, so that the app loads a profile that has it.
 * Waiting for the question means that the form is there when a test begins to press.
 */
const opened = async (email = ada) => {
  customer(email).profile.TwoFAOn = true;
  await visit(email, { name: 'WITHDRAW' });
  authenticatorsOf(backend.world).set(customer(email).ID, key);
  await screen.findByText('How much do you want to send?');
};
afterEach(async () => {
  await leave();
  // What is under way arrives, and the next codes are new ones.
  backend.world.clock.move(300_000);
  for (const pass of backend.world.passing) pass(customer(ada));
  authenticatorsOf(backend.world).clear();
});

/**
 * The name is matched as a pattern, so a part of the card's or bank's label is enough.
 */
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name: new RegExp(name) }));
const type = (amount: string) => fireEvent.changeText(screen.getByTestId('withdrawAmount'), amount);
const withdraw = () => fireEvent.press(screen.getByTestId('btnWithdraw'));
/**
 * The default is worked out at each call from the backend's clock, so moving the clock gives
 * another code.
 */
const confirm = (code = codeAt(key, backend.world.clock.now())) => confirmWith(code);

test('an amount is held against the rules when its field is left, and again before it goes', async () => {
  await opened(grace);
  await choose('Wire');
  await type('10');
  // Leaving the field is what starts the first check; typing alone shows no error.
  await fireEvent(screen.getByTestId('withdrawAmount'), 'blur');
  await screen.findByText('Minimum withdrawal by bank transfer is $15');
  // Typing takes the old error away. The field isn't left this time, so the next error comes from
  // the check behind the button.
  await type('100000');
  expect(screen.queryByText(/Minimum withdrawal/)).toBeNull();
  await withdraw();
  await screen.findByText('Please make sure your balance is sufficient.');
  expect(getCurrentRoute()?.name).toBe('WITHDRAW');
});

test('who can’t withdraw all they have reads what it costs', async () => {
  authenticatorsOf(backend.world).clear();
  await opened('hanoi@example.com');
  // Interest makes it another sum each day.
  const balance = () => backend.world.ledger.balance(customer('hanoi@example.com').ID);
  await waitFor(() => screen.getByText(new RegExp(`^${balance().toFormat(0, 1)}(\\.\\d+)? USD$`)));
  // Cut to cents and not rounded: 12.349 becomes 12.34. Rounded up, the amount could exceed the
  // balance by itself, and the hint about the fee wouldn't show.
  await type(balance().toFixed(2, 1));
  await fireEvent(screen.getByTestId('withdrawAmount'), 'blur');
  await screen.findByText('Please make sure your balance is sufficient.');
  screen.getByText('A fee of 2 USD comes on top of the amount.');
});

test('what was chosen is confirmed, ordered once, and can be found again', async () => {
  await opened(grace);
  await choose('Wire');
  await type('20.5');
  await withdraw();
  // A second press must not open a second confirmation, which the list of open screens below would
  // show.
  await withdraw();
  await screen.findByText('Where should we send your funds to?');
  expect(openScreens()).toBe('[ABOUT,WITHDRAW,WITHDRAW_FIAT_CONFIRM]');
  for (const text of ['20.5 USD', '4400912277', 'Summit Trust', 'personal']) screen.getByText(text);
  await confirm();
  await shows('[MAIN,WITHDRAW_FIAT_COMPLETE]');
  // An array in `toMatchObject` has to match in length too, so this also proves that there is just
  // one order.
  expect(orders(grace)).toMatchObject([{ amount: '20.5', payment: { bank_account_number: '4400912277' } }]);
  // Her bank account is her husband's as well.
  await screen.findByText(/might belong to more than one customer/);
  await fireEvent.press(screen.getByRole('button', { name: 'History' }));
  await shows('[MAIN,ACCOUNT_ACTIVITY]');
});

test('a wrong code and a refusal move nothing; the next code does', async () => {
  await opened();
  await type('50');
  await withdraw();
  // The wrong code comes first, then the right code with a refused order. Each leaves the
  // confirmation open for another try.
  await confirm('000000');
  await waitFor(() => expect(toast()?.message).toBe('google_auth.error'));
  backend.world.faults.add({ path: 'sell-orders', kind: 'refuse', body: { code: 'need_kyc', message: 'no' } });
  await confirm();
  await waitFor(() => expect(toast()?.message).toBe('common.need_kyc'));
  expect(orders()).toHaveLength(0);
  // Moves on to the next code, as the last one was already sent with the refused order.
  backend.world.clock.move(30_000);
  await confirm();
  await shows('[MAIN,WITHDRAW_FIAT_COMPLETE]');
  expect(orders()).toMatchObject([{ amount: '50' }]);
});

test('a new rate is shown before anything leaves at it', async () => {
  const hanoi = 'hanoi@example.com';
  await opened(hanoi);
  // Taken out before the spy is set. Called through `WithdrawServices`, the mock would call itself
  // without end.
  const { getQuote } = WithdrawServices;
  const old = jest.spyOn(WithdrawServices, 'getQuote').mockImplementation(async (question) => {
    const quote = await getQuote(question);
    return { ...quote, fiat_amount: quote.fiat_amount - 100 };
  });
  await type('20');
  await withdraw();
  await screen.findByText('507,900 VND');
  // From here on the true rate is answered: 508,000 instead of the 507,900 on the screen. The
  // first confirmation must only show the new sum; the second one orders at it.
  old.mockRestore();
  await confirm();
  await screen.findByText('508,000 VND');
  await shows('[ABOUT,WITHDRAW,WITHDRAW_FIAT_CONFIRM]');
  expect(toast()?.message).toBe('withdraw_fiat.new_rate');
  expect(orders(hanoi)).toHaveLength(0);
  backend.world.clock.move(30_000);
  await confirm();
  await shows('[MAIN,WITHDRAW_FIAT_COMPLETE]');
  expect(orders(hanoi)).toMatchObject([{ payment: { fiat_amount: '508000' } }]);
});

test('after a lost answer nothing can be ordered again before the history was seen', async () => {
  await opened();
  await type('60');
  await withdraw();
  await screen.findByText('Where should we send your funds to?');
  // The order is booked although its answer gets lost, as the single order at the end shows. That
  // is why the app leads to the history and not back to the confirmation.
  backend.world.faults.add({ path: 'sell-orders', kind: 'lose' });
  await confirm();
  await shows('[MAIN,ACCOUNT_ACTIVITY]');
  expect(store.getState().toast.alert?.des).toBe('withdraw_fiat.no_answer');
  expect(orders()).toHaveLength(1);
});

test('what is typed while an amount is being checked is not what leaves', async () => {
  await opened(grace);
  await choose('Wire');
  await type('30');
  // Keeps the check unanswered until `letGo`, which leaves time to type.
  const check = backend.world.faults.add({ path: 'check-valid-withdraw', kind: 'hold' });
  const asked = jest.spyOn(WithdrawServices, 'checkAmount');
  // Not awaited, because the answer it leads to is still held back.
  void withdraw();
  // Without this wait, 300 could be typed before the form was read, and the test would prove
  // nothing.
  await waitFor(() => expect(asked).toHaveBeenCalled());
  await type('300');
  check.letGo();
  await screen.findByText('Where should we send your funds to?');
  screen.getByText('30 USD');
});

test('a bank is that of the method that was tapped, whatever is still being answered', async () => {
  await opened(grace);
  // Held from before the method is tapped until the confirmation is open, so the bank has to be
  // right without this answer and stay right after it.
  const late = backend.world.faults.add({ path: 'get-available-withdraw', kind: 'hold' });
  await choose('Wire');
  await type('30');
  await withdraw();
  await screen.findByText('4400912277');
  await answered(late);
  screen.getByText('4400912277');
});

test('a bank that is still being verified can’t be chosen', async () => {
  const banks = banksOf(backend.world, customer(ada));
  const waiting = { ID: 1, InstitutionName: 'Alder Community Bank', VerificationStatus: 'pending_manual_verification' };
  // A copy of the first bank, so that only the id, the name and the status differ.
  banks.push({ ...banks[0]!, ...waiting, IsDefault: false });
  banks[0]!.IsDefault = false;
  banks[1]!.IsDefault = true;
  await opened();
  expect(await screen.findByRole('radio', { name: /Harbor/ })).toBeChecked();
  expect(toast()).toBeUndefined();
  await choose('Alder');
  // A tap on the bank only brings up a message; the choice stays where it was.
  expect(toast()?.message).toBe('bank_info.verify_first');
  expect(screen.getByRole('radio', { name: /Harbor/ })).toBeChecked();
  // The list belongs to the shared world, so the added bank is taken out for the tests that
  // follow.
  banks.pop();
});

test.each([
  ['held@example.com', /We are looking at your latest deposit/],
  ['unreached@example.com', /no available method for you/],
])('%s reads why nothing can leave', async (email, reason) => {
  await opened(email);
  await screen.findByText(reason);
  await waitFor(() => expect(screen.getByTestId('btnWithdraw')).toBeDisabled());
});

test('a bonus has to stay', async () => {
  await opened('bonus@example.com');
  await choose('Zelle');
  await type('320');
  // Lacks the ending after the domain. The form's own validation stops it, so the rule about the
  // bonus isn't reached until the address is mended.
  await fireEvent.changeText(screen.getByLabelText('Recipient (Email address)'), 'bo@example');
  await fireEvent.changeText(screen.getByLabelText('Full name'), 'Bo Lane');
  await withdraw();
  await screen.findByText('Invalid email address');
  await fireEvent.changeText(screen.getByLabelText('Recipient (Email address)'), 'bo@example.com');
  await withdraw();
  await screen.findByText(/Your bonus can’t be withdrawn for 30 days/);
  expect(getCurrentRoute()?.name).toBe('WITHDRAW');
});

// The amounts differ so that each case can find its own order among those that the same customer
// already has.
test.each([
  ['by Zelle', 'Zelle', '21', false],
  ['from the account at the custodian', 'Wire', '22', true],
])('who withdraws %s is told of a link when one is sent', async (_case, way, amount, isSent) => {
  // Both cases get the same opened account, so the method alone decides whether a link is sent.
  Object.assign(customer(grace).profile, { VerifiedLevel: 6, PrimetrustAccountStatus: 'opened' });
  await opened(grace);
  await choose(way);
  await type(amount);
  if (way === 'Zelle') {
    await fireEvent.changeText(screen.getByLabelText('Recipient (Email address)'), 'bo@example.com');
    await fireEvent.changeText(screen.getByLabelText('Full name'), 'Bo Lane');
  }
  await withdraw();
  await screen.findByText('Where should we send your funds to?');
  await confirm();
  await shows('[MAIN,WITHDRAW_FIAT_COMPLETE]');
  expect(screen.queryByText(/^Prime Trust, our custodian/) !== null).toBe(isSent);
  expect(orders(grace).find((order) => order.amount === amount)?.state === 'signing').toBe(isSent);
});

test('without the ways out there is a way to try again', async () => {
  backend.world.faults.add({ path: 'sell-methods', kind: 'refuse', status: 500 });
  // Visits directly, since `opened` waits for the form's question, which isn't drawn when loading
  // fails.
  await visit(ada, { name: 'WITHDRAW' });
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByRole('radio', { name: /ACH/ });
});
