/*
 * Drives the achievement list and the quiz against a test backend, and checks both what the screen
 * shows and what the backend has counted. A test sets the course to the state it needs, adds
 * faults that lose, refuse or hold a request, and then presses its way through. `leave` runs after
 * each test.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { bookOf } from '../../../backend/areas/achievement/book';
import { backendForTests } from '../../../backend/forTests';
import { reload } from '../../api';
import { answered, toast } from '../../api/forTests';
import { isAt, leave, press, visit } from '../../navigation/forTests';
import { store } from '../../store';

const backend = backendForTests();
const email = 'first@example.com';
/**
 * Functions and not values: customer and course are looked up at each use, so an expectation reads
 * the count after the presses.
 */
const felix = () => backend.world.customerByEmail(email)!;
const course = () => bookOf(backend.world, felix()).course;
const button = (name: string | RegExp) => screen.findByRole('button', { name });
const pick = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));

afterEach(leave);

async function openQuiz() {
  await visit(email, { name: 'ACHIEVEMENT' });
  await press(/^Quick Learner/);
  await isAt('QUIZ_GAME');
}

test('the course goes on where it was left, and a second tap sends no second answer', async () => {
  await openQuiz();
  await pick('$30');
  const submit = await button('Submit');
  // Neither press is awaited before the other is sent, so the second one meets a screen that is
  // still busy with the first.
  await Promise.all([fireEvent.press(submit), fireEvent.press(submit)]);
  await press('Next');
  await screen.findByText('Question 2/5');
  expect(course()).toEqual({ answered: 1, right: 1 });
  await press('Back');
  await press(/^Quick Learner.*Redeemed: 20 points, 1 \/ 5/);
  await screen.findByText('Question 2/5');
});

test('an answer that is lost counts on the screen until the platform tells its own count', async () => {
  // Four of the five questions are done, so the next answer is the last.
  Object.assign(course(), { answered: 4, right: 4 });
  await openQuiz();
  backend.world.faults.add({ path: 'auth/badge', method: 'POST', kind: 'lose' });
  await pick('It hides your balance');
  await press('Submit');
  await waitFor(() => expect(store.getState().toast.alert?.des).toBe('common.error'));
  expect(store.getState().toast.alert).toMatchObject({ cancelable: false, status: 'fail' });
  // The backend did count the lost answer: 4 becomes 5, while `right` stays 4 because the choice
  // was wrong.
  expect(course()).toEqual({ answered: 5, right: 4 });
});

test('after the last question nothing can be answered again', async () => {
  Object.assign(course(), { answered: 4, right: 3 });
  await openQuiz();
  await pick('It hides your balance');
  await press('Submit');
  // Next is pressed twice, since a later press must not open the question again either.
  for (const _again of [1, 2]) {
    await press('Next');
    await waitFor(() => expect(store.getState().toast.notifyBadge).toMatchObject({ isDisableBackdrop: true }));
  }
  expect(screen.getByRole('radio', { name: /^It hides/ })).toBeDisabled();
  expect(course()).toEqual({ answered: 5, right: 3 });
});

test('the points of the day can’t be claimed again when their answer was lost', async () => {
  await visit(email, { name: 'ACHIEVEMENT' });
  backend.world.faults.add({ path: 'auth/badge', method: 'POST', kind: 'lose' });
  await press('Claim');
  // The screen reloads the daily login before it tells of the failure, so once this message is
  // there the button must already be gone.
  await waitFor(() => expect(toast()?.message).toBe('common.no_answer_see'));
  expect(screen.queryByRole('button', { name: 'Claim' })).toBeNull();
});

test('badges that can’t be had are asked for again, and those that are shown stay', async () => {
  const { faults } = backend.world;
  faults.add({ path: 'system/badges', kind: 'refuse', status: 500 });
  await visit(email, { name: 'ACHIEVEMENT' });
  await press('Try again');
  await button(/^Newcomer/);
  // This second refusal meets badges that are already on the screen, unlike the first, which left
  // only the retry.
  const late = faults.add({ path: 'system/badges', kind: 'refuse', status: 500 });
  void reload('api/auth/badge');
  await answered(late);
  expect(await button(/^Newcomer/)).toBeTruthy();
});

test('the points of the day come with the badges, and push none of them away', async () => {
  const [badges, daily] = ['system/badges', 'check-badge'].map((path) =>
    backend.world.faults.add({ path, kind: 'hold' }),
  );
  await visit('ada@example.com', { name: 'ACHIEVEMENT' });
  await answered(badges!);
  // The badges have come, but the daily login is still held: nothing may be drawn yet.
  expect(screen.queryByRole('button', { name: /^Quick Learner/ })).toBeNull();
  await answered(daily!);
  await button('Claim');
  await button(/^Quick Learner/);
});
