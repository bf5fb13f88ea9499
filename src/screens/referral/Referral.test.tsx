/*
 * Drives the referral and affiliate screens against a test backend, mostly by making chosen
 * requests fail and reading what the customer is then told. A test visits a screen as some
 * customer, adds a fault for a path, presses buttons, and compares toasts, texts and the backend's
 * own records. All tests share one backend, so the referral code is set anew before each, and what
 * a test changes for longer it puts back at its end. Faults that are meant for a later request are
 * added only after the screen has loaded.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { promotionOf } from '../../../backend/areas/referral/promotion';
import { backendForTests } from '../../../backend/forTests';
import { answered, toast } from '../../api/forTests';
import { leave, visit } from '../../navigation/forTests';
import { clipboard } from '../../platform/clipboard';
import { Utils } from '../../utils';

const backend = backendForTests();
/**
 * Looked up at each call, so an expectation reads the record as it stands then and not as it was
 * when the test began.
 */
const ada = () => backend.world.customerByEmail('ada@example.com')!;
const code = () => screen.findByLabelText('Referral code');

beforeEach(() => {
  // Keeps the tests off the real clipboard and records what would have been copied.
  jest.spyOn(clipboard, 'setText').mockResolvedValue(undefined);
  // The code that the failing cases below expect to find untouched.
  ada().profile.ReferralCode = 'ADA88';
});
afterEach(async () => {
  // The screen is left while the clipboard is still replaced; the mocks go only afterwards.
  await leave();
  jest.restoreAllMocks();
});

/**
 * Opens the editor, types the text and saves it. The second press must not undo the first, or
 * there would be no Save button to press at the end.
 */
async function change(text: string) {
  const button = await screen.findByRole('button', { name: 'Edit' });
  // Some double-click everything.
  await fireEvent.press(button);
  await fireEvent.press(button);
  await fireEvent.changeText(await code(), text);
  await pause(300);
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
}
/**
 * Gives the text of the latest copy, or undefined if nothing was ever copied.
 */
const copied = async () => {
  await fireEvent.press(screen.getByRole('button', { name: 'Copy' }));
  return jest.mocked(clipboard.setText).mock.lastCall?.[0];
};

// Each row has a name, the text typed, a fault, the ending of the toast's key and the code that is
// valid afterwards. A lost answer still counts as success, because the backend has taken the new
// code; a dropped request leaves ADA88 in place.
test.each([
  ['an ordinary answer', 'ADA.SAVES', undefined, 'success', 'ADA.SAVES'],
  ['a lost answer', 'ADA.SAVES', { kind: 'lose' }, 'success', 'ADA.SAVES'],
  ['a profile that can’t be read again', 'ADA.SAVES', { kind: 'drop', path: 'auth/profile' }, 'success', 'ADA.SAVES'],
  ['a broken connection', 'ADA.SAVES', { kind: 'drop' }, 'fail', 'ADA88'],
  ['somebody else’s code', 'GRACE91', undefined, 'fail', 'ADA88'],
] as const)('a new code and %s: the link that is copied counts', async (_case, text, fault, end, valid) => {
  await visit(ada().Email, { name: 'REFERRAL' });
  await code();
  // The fault is spread after the default path, so a path of its own wins: the third row hits
  // auth/profile, while the others without one hit the update itself.
  if (fault) backend.world.faults.add({ path: 'update-referralcode', ...fault });
  await change(text);
  await waitFor(() => expect(toast()?.message).toBe(`referral.update_code_${end}`));
  // Record and copied link are held against the same code. With GRACE91 refused, both must still
  // be ADA88, though the field was given something else.
  expect(ada().profile.ReferralCode).toBe(valid);
  expect(await copied()).toBe(Utils.getLinkReferral(valid));
  // What was refused can be mended.
  expect(screen.queryAllByRole('button', { name: 'Save' })).toHaveLength(end === 'fail' ? 1 : 0);
});

test('without a connection nobody reads that they have earned nothing, and every list can be asked again', async () => {
  // So many times that asking again by itself doesn't get through before the faults are cleared.
  backend.world.faults.add({ path: 'saving-api/reward/', kind: 'drop', times: 99 });
  await visit(ada().Email, { name: 'REFERRAL' });
  await code();
  // A failed request must not look like earnings of zero.
  expect(screen.queryByText('$0.00')).toBeNull();
  expect(screen.queryByText('Testimonials')).toBeNull();
  const again = screen.getAllByRole('button', { name: 'Try again' });
  expect(again).toHaveLength(2);
  // Cleared before the press, so that this retry gets its answer.
  backend.world.faults.clear();
  await fireEvent.press(again[0]!);
  await screen.findByText('12 pending referrals');
});

test('the same figures stand in the header, the steps and the terms', async () => {
  const promotion = promotionOf(backend.world);
  const { to_date } = promotion;
  // An end in 1970 puts the promotion in the past, so the figures expected below are the ones that
  // hold without it. The former end is put back on the last line, as the world is shared.
  promotion.to_date = new Date(0).toISOString();
  await visit(ada().Email, { name: 'REFERRAL' });
  await screen.findByText('$20');
  screen.getByText(/earn \$20 for each friend who borrows .* or \$15 when they deposit/);
  await screen.findByText('You earn $20 when they borrow and $15 when they deposit.');
  await fireEvent.press(screen.getAllByText('Terms and Conditions').at(-1)!);
  await screen.findByText(/^4\. You earn \$20 when your friend borrows at least \$500, and \$15/);
  promotion.to_date = to_date;
});

test('an affiliate reads why the badges were refused, and has their code all the same', async () => {
  // The toast has to show Detail; Message is there to be passed over.
  const body = { Error: { Code: -1, Message: 'busy', Detail: 'Badges are being counted.' } };
  backend.world.faults.add({ path: 'system/badges', kind: 'refuse', status: 400, body, times: 9 });
  // Holding this one request keeps the whole body of the page waiting, while the code above it can
  // already be used.
  const friends = backend.world.faults.add({ path: 'paging-referral-users', kind: 'hold' });
  await visit('affiliate@example.com', { name: 'AFFILIATE' });
  await code();
  await waitFor(() => expect(toast()?.message).toBe('Badges are being counted.'));
  expect(screen.queryByText('Milestones')).toBeNull();
  await answered(friends);
  // The body comes although the badges were refused: a failed first load ends the waiting as well.
  await screen.findByText('Milestones');
  backend.world.faults.clear();
});

test('a list grows by five rows, and keeps them when the next ones don’t come', async () => {
  await visit(ada().Email, { name: 'REFERRAL' });
  const more = await screen.findByRole('button', { name: 'Load more' });
  // Counts people by what they are shown with, an e-mail address or a number that begins with
  // +1619.
  const rows = () => screen.queryAllByText(/@|^\+1619/).length;
  await waitFor(() => expect(rows()).toBe(10));
  // Added only once ten rows are there, so it meets the next page and not the first.
  backend.world.faults.add({ path: 'paging-referral-users', kind: 'drop' });
  await fireEvent.press(more);
  await waitFor(() => expect(toast()?.message).toBe('common.load_more_failed'));
  expect(rows()).toBe(10);
});

test.each([
  ['refused', { kind: 'refuse', status: 400 }, 'common.error'],
  ['lost', { kind: 'lose' }, undefined],
] as const)('a reminder whose answer is %s is told as it is', async (_case, fault, message) => {
  await visit(ada().Email, { name: 'REFERRAL' });
  backend.world.faults.add({ path: 'referral-invitation/remind', ...fault });
  await fireEvent.press(await screen.findByRole('button', { name: /^Remind mateo/ }));
  // A case without a message expects no error: even with its answer lost, the reminder is told as
  // sent.
  if (message) await waitFor(() => expect(toast()?.message).toBe(message));
  else await screen.findByText(/You just sent a reminder email successfully to/);
});

test('who reminds everybody twice a day learns that nobody is left', async () => {
  await visit(ada().Email, { name: 'REFERRAL' });
  const nobodyLeft = () => screen.queryByText(/There’s no one left to send/);
  await fireEvent.press(await screen.findByRole('button', { name: 'Remind all' }));
  // Waits until no single person has a button with an address left, which shows that the first
  // round has reached everybody.
  await waitFor(() => expect(screen.queryAllByRole('button', { name: /^Remind .*@/ })).toEqual([]));
  expect(nobodyLeft()).toBeNull();
  // Until the first order has ended a press does nothing, and of a burst only the first one counts. What it brings covers
  // the button.
  const pressAgain = async () => {
    const again = screen.queryByRole('button', { name: 'Remind all' });
    if (again && !nobodyLeft()) await fireEvent.press(again);
    expect(nobodyLeft()).toBeTruthy();
  };
  // The expectation in pressAgain throws until the text is there, and that makes waitFor press
  // once more. The interval keeps the presses a second apart, so they don't form a burst.
  await waitFor(pressAgain, { interval: 1000 });
});
