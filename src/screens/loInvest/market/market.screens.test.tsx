/*
 * Drives the investment screens against a test backend, from the press of a button to the entry in
 * the book. openConfirmation brings a customer to the confirmation of loan 505; the tests then
 * compare the investments and the ledger with what the screen, the toast and the route say. Faults
 * added to the backend's world make a request be refused, lost, held or dropped. What was lent is
 * compared with a list read before the press, so a test needn't know what the customer already
 * holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { investmentsOf, loanByID } from '../../../../backend/areas/loInvest/book';
import { loanRecord } from '../../../../backend/areas/loInvest/loans';
import { backendForTests } from '../../../../backend/forTests';
import { readLoLoan, reload } from '../../../api';
import { answered, toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { leave, shows, visit } from '../../../navigation/forTests';
import { navigate, navigationRef } from '../../../navigation/navigationRef';
import { store } from '../../../store';
import { checkProSavingUser } from './gate';

const backend = backendForTests();
const email = 'rich@example.com';
/**
 * Looked up anew at each call, as are the investments and the loan below, so that a value read
 * after a press shows the backend as it stands then.
 */
const rich = () => backend.world.customerByEmail(email)!;
const lent = () => investmentsOf(backend.world, rich()).map(({ amount }) => amount.toNumber());
const loan = () => loanByID(backend.world, 505)!;

/**
 * Opens the confirmation with the loan as the app reads it from a backend record, plus the amount
 * as typed text. It returns the button once that is drawn; nothing has been ordered by then.
 */
async function openConfirmation(your_amount: string) {
  const item = { ...readLoLoan(loanRecord(backend.world, loan())), your_amount };
  await visit(email, { name: 'LO_MANUAL_INVEST_CONFIRM', params: { item } });
  return screen.findByRole('button', { name: 'Confirm' });
}

// A fault that a test hasn't used up would otherwise hit a request of a later one.
afterEach(async () => {
  backend.world.faults.clear();
  await leave();
});

test('two taps lend once, to the cent, and the button never comes back', async () => {
  // Read before the screen opens: the same 250.45 must turn up in the investments, in the loan's
  // open amount and in the originator balance.
  const before = {
    lent: lent(),
    open: loan().available,
    balance: backend.world.ledger.balance(rich().ID, 'originator'),
  };
  const confirm = await openConfirmation('250.45');
  // Neither press is waited for, so the second can arrive before the screen has drawn the button
  // as disabled. A disabled button alone wouldn't be enough to pass.
  await act(async () => {
    void fireEvent.press(confirm);
    void fireEvent.press(confirm);
  });
  await screen.findByText('Successfully');
  // A second order would add another 250.45 to the end of this list.
  expect(lent()).toEqual([...before.lent, 250.45]);
  expect(before.open.minus(loan().available).toNumber()).toBe(250.45);
  expect(backend.world.ledger.balance(rich().ID, 'originator').minus(before.balance).toNumber()).toBe(250.45);
  // `hidden` lets the query find the button even when the message over it hides it from assistive
  // technology.
  expect(screen.getByRole('button', { name: 'Confirm', hidden: true })).toBeDisabled();
});

test('an amount that was chosen on the loan’s page is the one that is confirmed', async () => {
  const before = lent();
  const confirm = await openConfirmation('100');
  const item = { ...readLoLoan(loanRecord(backend.world, loan())), your_amount: '75.5' };
  // The route is open already, so this hands new params to it. The button found before is pressed
  // afterwards, and 75.5 has to be lent, not the 100 of the first visit.
  await act(async () => navigate('LO_MANUAL_INVEST_CONFIRM', { item }));
  await screen.findByText('$75.5');
  await fireEvent.press(confirm);
  await screen.findByText('Successfully');
  expect(lent()).toEqual([...before, 75.5]);
});

test('the trial bonus can be lent, as the balance over the field says', async () => {
  const { ledger } = backend.world;
  const entry = { customerID: rich().ID, asset: 'USD', kind: 'trialBonus' };
  const own = ledger.balance(rich().ID);
  // Posts the negative of all but 40, which leaves exactly 40 available. Together with the 25 of
  // the bonus that makes 65, so 60 can be lent only if both accounts count.
  ledger.post({ ...entry, account: 'available', amount: own.minus(40).negated() });
  ledger.post({ ...entry, account: 'trial', amount: 25 });
  await fireEvent.press(await openConfirmation('60'));
  await screen.findByText('Successfully');
  // The available money goes first: 40 of the 60 come from it and 20 from the bonus, which leaves
  // 0 and 25 - 20 = 5.
  expect([ledger.balance(rich().ID).toFixed(0), ledger.balance(rich().ID, 'trial').toFixed(0)]).toEqual(['0', '5']);
  // The available account stands at 0 here, so posting the old balance restores it.
  ledger.post({ ...entry, account: 'available', amount: own });
});

test('a refusal is told in the platform’s words, and nothing is lent', async () => {
  const before = lent();
  const confirm = await openConfirmation('9000000');
  await fireEvent.press(confirm);
  // Only the beginning of the sum is fixed, so the rest may vary with what is still open of the
  // loan.
  await waitFor(() => expect(toast()?.message).toMatch(/^Only \$1,2.* can still be invested in\.$/));
  // After the refusal the confirmation closes by itself.
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ABOUT'));
  expect(lent()).toEqual(before);
});

test('a lost answer leads to the investments, never to a second order', async () => {
  const before = lent();
  const confirm = await openConfirmation('60');
  // The order is carried out and only its answer goes missing, as the 60 in the book shows below.
  // Pressing again would lend twice, which is why the button has to stay disabled.
  backend.world.faults.add({ path: 'invest/', kind: 'lose' });
  await fireEvent.press(confirm);
  await screen.findByText('We didn’t get an answer');
  expect(lent()).toEqual([...before, 60]);
  expect(screen.getByRole('button', { name: 'Confirm', hidden: true })).toBeDisabled();
});

test('who has opened another screen meanwhile doesn’t come back to the button', async () => {
  const confirm = await openConfirmation('65');
  // The answer is held back until `answered` lets it through, so it arrives when SECURITY is
  // already open.
  const late = backend.world.faults.add({ path: 'invest/', kind: 'hold' });
  await fireEvent.press(confirm);
  await act(async () => navigate('SECURITY'));
  await answered(late);
  await screen.findByText('Successfully');
  await fireEvent.press(screen.getByText('Back'));
  // The confirmation has gone from the stack, while SECURITY, opened in the meantime, is still on
  // top.
  await shows('[ABOUT,SECURITY]');
});

test('a loan that somebody else has taken says so', async () => {
  const confirm = await openConfirmation('60');
  // The toast holds a text key for this 404, unlike the refusal of too large an amount, which
  // comes with a sentence of the platform.
  backend.world.faults.add({ path: 'invest/', kind: 'refuse', status: 404 });
  await fireEvent.press(confirm);
  await waitFor(() => expect(toast()?.message).toBe('lo_manual_invest.not_found'));
});

test('a loan that is gone closes its page; one that can’t be loaded can be tried again', async () => {
  const open = () => visit(email, { name: 'LO_MANUAL_INVEST_DETAIL', params: { id: 505 } });
  // The fault is used up by one request, so the same loan loads when it is opened again below.
  backend.world.faults.add({ path: 'single', kind: 'refuse', status: 404 });
  await open();
  await waitFor(() => expect(toast()?.message).toBe('lo_manual_invest.not_found'));
  expect(getCurrentRoute()?.name).toBe('ABOUT');
  // Its investor has given it up again.
  await act(async () => navigate('LO_MANUAL_INVEST_DETAIL', { id: 505 }));
  await screen.findByText('Payment Schedule');
  expect(getCurrentRoute()?.name).toBe('LO_MANUAL_INVEST_DETAIL');

  // Taken while another screen lies over it: it closes once somebody comes back.
  await act(async () => navigate('SECURITY'));
  // Reloading the loans makes the covered page ask again and get the 404. The route must stay
  // SECURITY until goBack uncovers the page, which then closes.
  backend.world.faults.add({ path: 'single', kind: 'refuse', status: 404 });
  await act(() => reload('lo-api/lo-loan/loans/'));
  expect(getCurrentRoute()?.name).toBe('SECURITY');
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ABOUT'));
  await leave();

  // No 404 comes back this time, so the loan isn't known to be gone: the page stays and offers
  // another try.
  backend.world.faults.add({ path: 'single', kind: 'drop' });
  await open();
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Payment Schedule');
});

test('nobody is told about accreditation on a screen that they have gone on to', async () => {
  await visit('ada@example.com', { name: 'LO_MANUAL_INVEST' });
  const late = backend.world.faults.add({ path: 'accreditation-registrations', kind: 'hold' });
  // The order matters: the check starts and isn't awaited, the route changes while the answer is
  // held, and only then is the answer let go. The check still has to give false, but without
  // opening an alert.
  await act(async () => {
    const answer = checkProSavingUser();
    navigate('SECURITY');
    late.letGo();
    expect(await answer).toBe(false);
  });
  expect(store.getState().toast.isShowAlert).toBe(false);
});

// Each row gives a customer, the sentence they must read and the text of the way onward.
test.each([
  ['ada@example.com', /not accredited yet/, 'Register now'],
  ['applied@example.com', /still pending/, 'View registration status'],
])('%s is told what is missing, and let in once approved', async (who, sentence, way) => {
  await visit(who, { name: 'SECURITY' });
  await act(async () => expect(await checkProSavingUser()).toBe(false));
  await screen.findByText(sentence);
  expect(screen.getByText(way)).toBeTruthy();

  // The application still has the profile of before.
  const customer = backend.world.customerByEmail(who)!;
  // Changed on the backend alone. The check has to ask there, since going by the profile in the
  // store would still refuse.
  customer.profile.ProSavingUser = true;
  await act(async () => expect(await checkProSavingUser()).toBe(true));
});
