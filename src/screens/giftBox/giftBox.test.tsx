/*
 * Plays the gift box screens as one customer against a test backend and checks both what is shown
 * and what the backend's book holds. A fault added to the world changes the answer for its path:
 * it can refuse, hold back or lose it. Before each test the book and the end of the event are
 * reset, and after it the screen is left. What a screen loads at its start has to be set before it
 * is opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { bookOf, wheelOf } from '../../../backend/areas/giftBox/book';
import { prizes } from '../../../backend/areas/giftBox/prizes';
import { addPoints } from '../../../backend/areas/membership/book';
import { backendForTests } from '../../../backend/forTests';
import { answered, toast } from '../../api/forTests';
import { getCurrentRoute, navigationRef } from '../../navigation';
import { isAt, layerGone, leave, press, visit } from '../../navigation/forTests';
import { storage } from '../../platform/storage';
import { store } from '../../store';
import type { RouteKey } from '../../tables';

/**
 * Jest lifts the mock below above this declaration and lets its factory use outer variables only
 * if their names begin with "mock". Infinity means that the event doesn't end.
 */
let mockEnds = Number.POSITIVE_INFINITY;
// A getter, so that each access reads mockEnds anew and a test can end the event while a screen is
// open. A plain value would be fixed when the module loads.
jest.mock('../../tables/prizeWheel', () => ({
  get PRIZE_WHEEL_ENDS() {
    return mockEnds;
  },
}));

const backend = backendForTests();
const email = 'ada@example.com';
const ada = () => backend.world.customerByEmail(email)!;
const book = () => bookOf(backend.world, ada());
const redeem = { path: 'redeem-ticket', method: 'POST' };
const button = (name: string | RegExp) => screen.findByRole('button', { name });
const alertText = () => store.getState().toast.alert?.des;
const open = (name: RouteKey = 'GIFT_BOX') => visit(email, { name } as never);

beforeAll(async () => {
  // The wheel is there at once.
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  await storage.setItem('firstVisit', 'true');
});
beforeEach(() => {
  mockEnds = Number.POSITIVE_INFINITY;
  // Changes the book in place, because the backend goes on using the same object. The counts in
  // the tests start from these two spins.
  Object.assign(book(), { spins: 2, wins: [], done: {} });
});
afterEach(leave);

test('two taps spend one spin, and its prize is told until it is closed', async () => {
  // Two prizes are lined up, so a second spin would show as 104 among the wins.
  wheelOf(backend.world).coming = [105, 104];
  await open();
  const spin = await button('Spin the wheel');
  // The second press doesn't wait for the first to be dealt with.
  await Promise.all([fireEvent.press(spin), fireEvent.press(spin)]);
  await screen.findByText('+$5 ');
  expect(book().wins.map(({ prize }) => prize.id)).toEqual([105]);
  expect(spin).toBeDisabled();
  await press('Close');
  await layerGone();
  await waitFor(async () => expect(await button('Spin the wheel')).toBeEnabled());
  // The word boundary keeps 1 from matching 10 or more.
  await button(/^Spins left: 1\b/);
});

test('a prize that doesn’t stand on the wheel is won all the same', async () => {
  await open();
  // Given with status 200, this is a win like any other, but its rule has no place on the wheel.
  const body = { Result: { ID: 1, RuleID: 999, Type: 4, Reward: 70 } };
  backend.world.faults.add({ ...redeem, kind: 'refuse', status: 200, body });
  await press('Spin the wheel');
  await screen.findByText('+70 ');
});

// A refused spin isn't spent, so 2 are left. A lost answer means that the backend has counted the
// spin, so 1 is left and only a new count can show it.
test.each([
  ['refuse', 'No.', 2],
  ['lose', 'gift_box.no_answer', 1],
] as const)(
  'a spin without a prize (%s) says what is known, and the spins are counted again',
  async (kind, text, left) => {
    await open();
    await button(/^Spins left: 2\b/);
    backend.world.faults.add({ ...redeem, kind, status: 400, body: { Error: { Code: -1, Message: 'No.' } } });
    await press('Spin the wheel');
    // The text may come as a toast or as an alert; either will do.
    await waitFor(() => expect([toast()?.message, alertText()]).toContain(text));
    await button(new RegExp(`^Spins left: ${left}\\b`));
    await waitFor(async () => expect(await button('Spin the wheel')).toBeEnabled());
  },
);

test('nobody spins a wheel without prizes, or without spins', async () => {
  const { faults } = backend.world;
  // The list of prizes fails at first, so there is no wheel until it is asked for again. The press
  // on the wheel then meets the second obstacle, a count of 0.
  faults.add({ path: 'list-reward', kind: 'refuse', status: 500 });
  book().spins = 0;
  await open();
  expect(screen.queryByRole('button', { name: 'Spin the wheel' })).toBeNull();
  await press('Try again');
  await press('Spin the wheel');
  await waitFor(() => expect(alertText()).toBe('gift_box.ticket_enough'));
  await press('Earn spins now');
  await isAt('GIFT_BOX_MISSION');
});

test('a spin that was earned meanwhile can be used at once', async () => {
  book().spins = 0;
  await open();
  await button(/^Spins left: 0\b/);
  // Changed in the backend alone: the screen still shows 0 and must not turn the press away for
  // that.
  book().spins = 1;
  wheelOf(backend.world).coming = [105];
  await press('Spin the wheel');
  await screen.findByText('+$5 ');
});

test('the end of the event waits for the prize, and for whoever is on another screen', async () => {
  await open();
  // The spin's answer is held back while the countdown runs out. The screen has to stay, or the
  // prize would never be told.
  const late = backend.world.faults.add({ ...redeem, kind: 'hold' });
  mockEnds = Date.now();
  await press('Spin the wheel');
  await waitFor(() => expect(screen.getAllByText('00')).toHaveLength(4), { timeout: 5000 });
  expect(getCurrentRoute()?.name).toBe('GIFT_BOX');
  // From here the customer is elsewhere, so neither the prize nor the new count may move them.
  // Only going back leads on to ABOUT.
  await act(async () => navigationRef.navigate('GIFT_BOX_TERM_FAQ' as never));
  await answered(late);
  const last = backend.world.faults.add({ path: 'gift/ticket', kind: 'hold' });
  await press('Close');
  await layerGone();
  await answered(last);
  expect(getCurrentRoute()?.name).toBe('GIFT_BOX_TERM_FAQ');
  await act(async () => navigationRef.goBack());
  await isAt('ABOUT');
});

test('a won ticket leads to the lottery at once, and nobody back there who has returned', async () => {
  // Only lottery prizes are lined up, so whichever comes first offers the number to pick.
  wheelOf(backend.world).coming = prizes.filter(({ kind }) => kind === 'LOTTERY').map(({ id }) => id);
  await open();
  await press('Spin the wheel');
  // Holds back the count of spins until the customer has been to the lottery and returned. Its
  // late answer must not send them there a second time.
  const late = backend.world.faults.add({ path: 'gift/ticket', kind: 'hold' });
  await press('Pick your number');
  await waitFor(() => expect(getCurrentRoute()?.name).toMatch(/^LOTTERY/));
  await act(async () => navigationRef.goBack());
  await answered(late);
  await waitFor(async () => expect(await button('Spin the wheel')).toBeEnabled());
  await isAt('GIFT_BOX');
});

test('points buy as many spins as they are worth, and a refused purchase is told', async () => {
  addPoints(backend.world, ada(), 100, 'gift_reward');
  await open('GIFT_BOX_MISSION');
  const { faults } = backend.world;
  // Meets the first purchase only; the second, made without pressing Less, goes through and leaves
  // no points for another spin.
  faults.add({
    path: 'exchange-membership',
    kind: 'refuse',
    status: 400,
    body: { Error: { Code: -1, Message: 'No.' } },
  });
  await press(/^Buy spins, \d+ spins/);
  await press('Less');
  // The row below the sheet says the same.
  const buy = async () => fireEvent.press((await screen.findAllByRole('button', { name: 'Buy spins' })).at(-1)!);
  await buy();
  await waitFor(() => expect(toast()?.message).toBe('No.'));
  await layerGone();
  await press(/^Buy spins, \d+ spins/);
  await buy();
  await waitFor(() => expect(toast()?.status).toBe('SUCCESS'));
  expect(book().spins).toBeGreaterThan(200);
  await button(/^Buy spins, 0 spin,/);
});

test('a deleted number buys nothing, and nothing is sold once the wheel has ended', async () => {
  addPoints(backend.world, ada(), 1000, 'gift_reward');
  await open('GIFT_BOX_MISSION');
  await press(/^Buy spins, \d+ spins/);
  const input = screen.getByLabelText('Amount');
  await fireEvent.changeText(input, '5');
  // Emptying the field after a 5 has to give 0 on blur, and not bring the 5 back.
  await fireEvent.changeText(input, '');
  await fireEvent(input, 'blur');
  await screen.findByText('0 point');
  expect(screen.getAllByRole('button', { name: 'Buy spins' }).at(-1)).toBeDisabled();
  // The event ends while the sheet is open. The wait is longer than usual because the screen
  // notices it only as its clock runs.
  mockEnds = Date.now();
  await screen.findByText(/has ended/, undefined, { timeout: 5000 });
  expect(screen.queryByRole('button', { name: /^Buy spins/ })).toBeNull();
  await press('See my prizes');
  await isAt('GIFT_BOX_HISTORY');
});

test('a wish stays until it has been sent, and a second one waits for tomorrow', async () => {
  await open('GIFT_BOX_MISSION');
  await press(/^Send a birthday wish/);
  await press('Send');
  await screen.findByText('Required');
  await fireEvent.changeText(screen.getByLabelText('Your message'), 'All the best!');
  // The wish is dropped on its way, so the spins stay at 2 and the text has to be there again when
  // the sheet is reopened. Sent the second time, it earns one spin, which makes 3.
  backend.world.faults.add({ path: 'gift/chats', method: 'POST', kind: 'drop' });
  await press('Send');
  await press('Confirm');
  // Whether it has arrived, its row shows.
  await waitFor(() => expect(toast()?.message).toBe('common.no_answer_see'));
  expect(book().spins).toBe(2);
  await layerGone();
  await press(/^Send a birthday wish/);
  await waitFor(() => expect(screen.getByLabelText('Your message')).toHaveDisplayValue('All the best!'));
  await press('Send');
  await press('Confirm');
  await waitFor(() => expect(toast()?.status).toBe('SUCCESS'));
  expect(book().spins).toBe(3);
  await waitFor(async () => expect(await button(/^Send a birthday wish/)).toBeDisabled());
});

test('every prize has its words in the history', async () => {
  const now = backend.world.clock.now();
  // One win for each prize, a minute apart and going back from the backend's clock, so that no two
  // share a time.
  book().wins = prizes.map((prize, index) => ({ id: index + 1, prize, at: now - index * 60_000 }));
  await open('GIFT_BOX_HISTORY');
  await screen.findByText('+$1,000 ');
  // Two of the prizes are paid in membership points.
  expect(screen.getAllByText('membership points')).toHaveLength(2);
  await fireEvent.press(screen.getByRole('link', { name: 'for Lending Lottery' }));
  await waitFor(() => expect(getCurrentRoute()?.name).toMatch(/^LOTTERY/));
});
