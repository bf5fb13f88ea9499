/*
 * Plays deposits from a linked bank through the real screens, against a backend that runs within
 * the tests. Most steps go through choose, which ends with a tap on Submit; each test then
 * confirms, answers the quiz or hands in a statement. What counts is checked twice: in what the
 * customer sees, and in the orders that the backend holds afterwards. Faults added to the
 * backend's world stand for refusals and lost or late answers.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ActionSheetIOS, Alert } from 'react-native';
import { banksOf } from '../../../../backend/areas/bank';
import { buyOrdersOf } from '../../../../backend/areas/buyOrders';
import { backendForTests, takeEveryCaptcha } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { getCurrentRoute } from '../../../navigation';
import { leave, visit } from '../../../navigation/forTests';

const statement = { uri: 'file:///a/statement.pdf', name: 'statement.pdf', type: 'application/pdf', size: 9 };
// Jest lifts this call above the imports, so the factory must not need anything imported here. It
// reads statement only when a document is picked.
jest.mock('../../../platform/documentPicker', () => ({
  pickDocument: async () => ({ ...statement, file: new Blob(['x']) }),
}));

const backend = backendForTests();
const customer = (email: string) => backend.world.customerByEmail(email)!;
/**
 * Reads the orders anew on each call, so that a count from before can be compared with one from
 * after.
 */
const orders = (email: string) => buyOrdersOf(backend.world, customer(email));
/**
 * Matches the request that places an order; the faults below build on it.
 */
const posts = { path: 'exchange/buy-orders/', method: 'POST' };

const ada = 'ada@example.com';
const grace = 'grace@example.com';

/** Through the deposit screen, up to a chosen bank. */
async function choose(email: string, amount: string) {
  await visit(email, { name: 'DEPOSIT_FIAT' });
  await fireEvent.changeText(await screen.findByTestId('depositFiatAmount'), amount);
  await fireEvent.press(await screen.findByText('Continue'));
  await fireEvent.press(await screen.findByRole('radio', { name: /Harbor Bank/ }));
  // Submit is disabled until the bank counts as chosen and the panel is ready; a tap before that
  // would be lost.
  await waitFor(() => expect(screen.getByTestId('btnContinueACH')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('btnContinueACH'));
}

beforeEach(() => {
  takeEveryCaptcha(backend.world);
  // Money that is under way arrives, and makes room for the next.
  backend.world.clock.move(3_600_000);
});
afterEach(leave);

test('two taps on “Confirm” are one order, in two transfers; then the screen is done', async () => {
  const before = orders(ada).length;
  await choose(ada, '8000');
  const confirm = await screen.findByText('Confirm');
  // Both taps are sent without waiting for the first to finish, as a second order would have to
  // slip in between.
  await Promise.all([fireEvent.press(confirm), fireEvent.press(confirm)]);
  await screen.findByText(/Your deposit of \$8,000 was processed successfully/);
  // New orders stand at the end, so slice(before) leaves those of this test. 8000 comes as 5000
  // and the remaining 3000; a second order would show as further entries.
  expect(
    orders(ada)
      .slice(before)
      .map(({ amount }) => amount),
  ).toEqual(['5000', '3000']);
  // The result covers the panel, so hidden elements are included. Submit is disabled because the
  // order has been placed and no statement is awaited.
  expect(screen.getByTestId('btnContinueACH', { includeHiddenElements: true })).toBeDisabled();
  await fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ABOUT'));
});

// Each row has a name, a fault, the message to expect and the number of orders that the backend
// holds afterwards. A lost answer still leaves 1 order, since only the reply goes missing.
test.each([
  ['a refusal', { kind: 'refuse', status: 400, body: { message: 'Not today.' } }, 'Not today.', 0],
  ['a price that can’t be had', { path: 'buy-amount', method: 'GET', kind: 'drop' }, 'common.error', 0],
  ['a lost answer', { kind: 'lose' }, 'See my deposits', 1],
  // The money may be under way.
  ['an answer without results', { kind: 'refuse', status: 200, body: { Result: [] } }, /See my deposits/, 0],
] as const)('%s claims no success and orders nothing again', async (_case, fault, message, placed) => {
  const before = orders(ada).length;
  await choose(ada, '1000');
  // The row's fields are spread last and win: the price row replaces both path and method, so
  // there the price request fails and not the order.
  backend.world.faults.add({ ...posts, ...fault });
  await fireEvent.press(await screen.findByText('Confirm'));
  // A plain string with no order placed is looked for in the toast. The last row also places none,
  // but its regular expression sends it to the other branch, where the message stands on the
  // screen.
  if (placed === 0 && typeof message === 'string') await waitFor(() => expect(toast()?.message).toBe(message));
  else {
    await screen.findByText(message);
    // With an unknown outcome the panel is gone altogether, so that nobody can submit the same
    // deposit again.
    expect(screen.queryByTestId('btnContinueACH', { includeHiddenElements: true })).toBeNull();
  }
  expect(orders(ada).length - before).toBe(placed);
  expect(screen.queryByText(/successfully/)).toBeNull();
});

test('a beginner’s money moves only after the whole quiz, however late it comes', async () => {
  const before = orders(grace).length;
  // Added before the panel opens, so that its request for the quiz is the one held up.
  backend.world.faults.add({ path: 'plaid/quiz', kind: 'delay', delay: 1500 });
  await choose(grace, '1000');
  await fireEvent.press(await screen.findByTestId('quizAnswer01'));
  await fireEvent.press(screen.getByTestId('quizAnswer12'));
  await fireEvent.press(screen.getByTestId('btnSubmitACH'));
  // Two answers are not enough: the quiz stays open with one question wrong, and no order has been
  // made.
  await screen.findByText('You have 1 questions incorrectly. Please try again.');
  expect(orders(grace)).toHaveLength(before);
  await fireEvent.press(screen.getByTestId('quizAnswer20'));
  await fireEvent.press(screen.getByTestId('btnSubmitACH'));
  await screen.findByText(/Your deposit of \$1,000 was processed successfully/);
  // Exactly one more order: the rejected attempt left nothing behind.
  expect(orders(grace)).toHaveLength(before + 1);
});

test('a bank that was taken away elsewhere can’t pay, nor be asked again', async () => {
  const banks = banksOf(backend.world, customer(ada));
  const before = orders(ada).length;
  await choose(ada, '1000');
  // Empties the backend's own list in place while the panel still shows the bank, and keeps what
  // was in it.
  const taken = banks.splice(0);
  await fireEvent.press(await screen.findByText('Confirm'));
  await waitFor(() => expect(toast()?.message).toBe('This bank account is not linked any more.'));
  // After the refusal the bank disappears from the row as well, which disables Submit.
  await waitFor(() => expect(screen.queryByRole('radio', { name: /Harbor Bank/ })).toBeNull());
  expect(screen.getByTestId('btnContinueACH')).toBeDisabled();
  expect(orders(ada)).toHaveLength(before);
  // Put back for the tests below, which choose the same bank.
  banks.push(...taken);
});

test('a transfer that looks risky waits for a statement; nothing is ordered again, and the others are told of', async () => {
  const before = orders(ada).length;
  const [bank] = banksOf(backend.world, customer(ada));
  // Changed before the order so that one transfer is held for a statement; the usual mask is put
  // back further down.
  bank!.AccountMask = '1600';
  await choose(ada, '14999.99');
  await fireEvent.press(await screen.findByText('Confirm'));
  await screen.findByText(/this deposit might result in an ACH reversal/);
  await screen.findByText('ACH deposit 1: $5,000 (Successfully)');
  await screen.findByText('ACH deposit 2: $5,000 (Waits for your bank statement)');
  await screen.findByText(/^ACH deposit 3: \$4,999.99 \(We’re sorry/);
  // The last backdrop in the tree is taken as that of the open sheet. Pressing it closes the sheet
  // without a statement.
  const backdrops = screen.getAllByTestId('backdrop', { includeHiddenElements: true });
  await fireEvent.press(backdrops.at(-1)!);
  await waitFor(() => expect(screen.queryByText(/might result in an ACH reversal/)).toBeNull());
  // Submit now opens the same sheet again instead of asking to confirm another order.
  await fireEvent.press(screen.getByTestId('btnContinueACH'));
  await screen.findByText(/this deposit might result in an ACH reversal/);
  bank!.AccountMask = '4821';
  // In the order of the transfers: one goes on, one waits, one was cancelled. The lists must also
  // be equally long, so a fourth order would fail the test.
  const statuses = ['transferring_fiat', 'approving', 'system_cancelled'].map((status) => ({ status }));
  expect(orders(ada).slice(before)).toMatchObject(statuses);
  await fireEvent.press(screen.getByText('Back'));
  expect((await screen.findByTestId('depositFiatAmount')).props.value).toBe('');
});

test('a statement that arrived counts as handed in, though the answer got lost', async () => {
  const [bank] = banksOf(backend.world, customer(ada));
  bank!.AccountMask = '0150';
  // After this loop none of her orders is still approving, so the one placed below is the only one
  // that waits.
  for (const order of orders(ada)) if (order.status === 'approving') order.status = 'system_cancelled';
  await choose(ada, '900');
  await fireEvent.press(await screen.findByText('Confirm'));
  // Answers the action sheet at once with index 2, its third option, which leads to the mocked
  // document picker.
  jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation((_options, pick) => pick(2));
  await fireEvent.press(await screen.findByText('Upload receipt'));
  await screen.findByText('statement.pdf');
  const told = jest.spyOn(Alert, 'alert').mockImplementation();
  // The backend takes the statement but its answer never comes, so the app has to learn from the
  // order's status that it arrived.
  backend.world.faults.add({ path: 'ach-risk/upload', kind: 'lose' });
  // The panel has a Submit too; the last one in the tree belongs to the sheet.
  await fireEvent.press(screen.getAllByText('Submit').at(-1)!);
  await waitFor(() => expect(told.mock.calls[0]?.[1]).toMatch(/successfully been submitted/));
  expect(orders(ada).at(-1)?.status).toBe('transferring_fiat');
  bank!.AccountMask = '4821';
});

test('a bank that still verifies an account can’t pay, and can as soon as it is done', async () => {
  const [bank] = banksOf(backend.world, customer(ada));
  bank!.VerificationStatus = 'pending_automatic_verification';
  await visit(ada, { name: 'DEPOSIT_FIAT' });
  await fireEvent.changeText(await screen.findByTestId('depositFiatAmount'), '50');
  await fireEvent.press(await screen.findByText('Continue'));
  await fireEvent.press(await screen.findByRole('radio', { name: /Harbor Bank/ }));
  await waitFor(() => expect(toast()?.message).toBe('deposit_fiat.verify_bank_first'));
  expect(screen.getByTestId('btnContinueACH')).toBeDisabled();
  // Changed behind the app's back. The second tap on the card makes the panel ask for the banks
  // again and find that this one can pay.
  bank!.VerificationStatus = '';
  await fireEvent.press(screen.getByRole('radio', { name: /Harbor Bank/ }));
  await waitFor(() => expect(screen.getByTestId('btnContinueACH')).toBeEnabled());
});
