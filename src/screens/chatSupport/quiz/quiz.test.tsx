/*
 * Drives the quiz through the chat screen against a test backend: each case starts a quiz in the
 * backend's world, visits the group as one user and then presses radios and Submit as a person
 * would. Faults are added to that same world, after the question is on screen and just before the
 * press that has to meet them. What the person learns is read from the toast or from the labels of
 * the radios.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { groupID } from '../../../../backend/areas/chatSupport/book';
import { startQuiz } from '../../../../backend/areas/chatSupport/quiz';
import { backendForTests } from '../../../../backend/forTests';
import { CHAT_SYSTEM_TOPIC, ChatServices, mqttConnect } from '../../../api';
import { answered, toast } from '../../../api/forTests';
import { leave, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const params = { topic_id: String(groupID), type: 'quiz' };
const open = () => visit('grace@example.com', { name: 'CHAT_SUPPORT_GROUP', params });
const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
const path = 'live-chat-quiz';
afterEach(leave);

test.each([
  [
    'refuses it',
    { path, method: 'POST', kind: 'refuse', body: { error: { message: 'Invalid answer' } } },
    /one_chance/,
  ],
  ['can’t be reached', { path, method: 'POST', kind: 'drop' }, /^common.error$/],
  [
    'says something that can’t be read',
    { path, method: 'POST', kind: 'refuse', status: 200, body: {} },
    /^common.error$/,
  ],
] as const)('an answer when the platform %s wins nothing, and can be given again', async (_case, fault, message) => {
  const { question } = startQuiz(backend.world);
  await open();
  const [wrong = '', right = ''] = question.answers;
  await fireEvent.press(await screen.findByRole('radio', { name: right }));
  // The fault is spent on one request: the second Submit further down goes through and gets a real
  // verdict.
  backend.world.faults.add(fault);
  await submit();
  await waitFor(() => expect(toast()?.message).toMatch(message));
  expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled();

  await fireEvent.press(screen.getByRole('radio', { name: wrong }));
  await submit();
  await screen.findByRole('radio', { name: `${wrong}, Incorrect Answers` });
  // Added before Close so that the request for the settings is caught; the last line waits for its
  // answer, and the request doesn't outlast the test.
  const settings = backend.world.faults.add({ path: 'notification-setting' });
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Who has answered isn't asked again.
  await waitFor(() => expect(screen.queryByText('Tarvelle Quiz')).toBeNull());
  await answered(settings);
});

test('a quiz that is announced while the chat still asks for one opens all the same', async () => {
  const { question } = startQuiz(backend.world);
  let answer = (_none: undefined) => {};
  // Holds the first `getQuiz` open until `answer` is called. Only that call is replaced, so a
  // later one asks the test backend, which does have a quiz.
  jest.spyOn(ChatServices, 'getQuiz').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await visit('grace@example.com', { name: 'CHAT_SUPPORT_GROUP', params: { topic_id: String(groupID) } });
  await act(async () => {
    // The order matters: the announcement comes while the first request is pending, and only then
    // does that request answer that there is no quiz. This stale answer must not use up the wish
    // to see the announced one.
    mqttConnect.onMQTTMessageArrived?.({ topic: CHAT_SYSTEM_TOPIC, payload: '{"type":"quiz"}' });
    answer(undefined);
  });
  await screen.findByRole('radio', { name: question.answers[0] });
});

test('an answer that got lost on its way back is told when it is given again', async () => {
  const { question } = startQuiz(backend.world);
  await open();
  // `correct` counts from one and the array from zero: 2 means `answers[1]`.
  const right = question.answers[question.correct - 1]!;
  await fireEvent.press(await screen.findByRole('radio', { name: right }));
  backend.world.faults.add({ path, method: 'POST', kind: 'lose' });
  await submit();
  await waitFor(() => expect(toast()?.message).toBe('common.error'));
  await submit();
  await waitFor(() => expect(toast()?.message).toBe('chat_support.quiz.correct'));
});
