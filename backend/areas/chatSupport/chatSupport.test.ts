/*
 * Exercises the chat through its HTTP endpoints, with one backend and one world shared by the
 * tests. A test signs somebody in, sends requests as that person, and compares the replies with
 * what the books of the world hold. State carries over from test to test, such as the name that
 * grace takes, so amounts are measured as differences from a value read just before. Where a
 * request can't bring about a situation, the tests change the world directly.
 */
import { fetchTool } from '../../../src/api';
import { signIn } from '../../../src/api/forTests';
import { backendForTests } from '../../forTests.ts';
import { addPoints } from '../membership/book.ts';
import { bookOf, groupID, supportID, topicOf } from './book.ts';
import { startQuiz } from './quiz.ts';
import { supportRhythm } from './supportPerson.ts';

const backend = backendForTests();
const users = 'chat-api/topics/users/';
const [ada, mara] = [1001, 1160];
/**
 * Goes by the topic ID in the link that `notify` writes. The default is the conversation between
 * ada and support.
 */
const inbox = (topicID = supportID(ada)) =>
  backend.world
    .keep<{ all: { customerID: number; Link: string; ViewingContent: string }[] }>('inbox', () => ({ all: [] }))
    .all.filter(({ customerID, Link }) => customerID === ada && Link.includes(`topic_id=${topicID}`));

const say = (chat_topic_id: number, content: string) => fetchTool.post(`${users}messages`, { chat_topic_id, content });
/**
 * Keyed by topic ID, so that a test can look up one conversation whatever its place in the list.
 */
const unread = async () => {
  const { result } = await fetchTool.get<{ result: { chat_topic_id: number; num_unread: number }[] }>(`${users}unread`);
  return Object.fromEntries(result.map(({ chat_topic_id, num_unread }) => [chat_topic_id, num_unread]));
};

beforeAll(() => Object.assign(supportRhythm(backend.world), { reads: 100_000, answers: 100_000 }));

test('what somebody tells support is between the two', async () => {
  await signIn('grace@example.com');
  const own = supportID(ada);
  // Functions rather than promises, so that a request starts only when its turn comes. The first
  // five reach for ada's conversation, where grace is no member. The last two concern the group,
  // which she may read but not manage.
  for (const ask of [
    () => fetchTool.get(`${users}messages`, { params: { chat_topic_id: own } }),
    () => fetchTool.get(`chat-api/topics/detail/${own}`),
    () => fetchTool.get(`${users}support-topic`, { params: { user_id: ada } }),
    () => fetchTool.get(`${users}messages/${topicOf(backend.world, own)?.messages[0]?.id}`),
    () => say(own, 'Hello'),
    () => fetchTool.post(`${users}pin/${topicOf(backend.world, groupID)?.messages[0]?.id}`),
    () => fetchTool.delete(`${users}${topicOf(backend.world, groupID)?.messages[0]?.id}/delete`),
  ]) {
    // Either refusal will do: 404 for a conversation that isn't hers, 403 for a missing
    // permission.
    await expect(ask()).rejects.toMatchObject({ status: expect.any(Number) });
  }
  const { topic = '' } = topicOf(backend.world, own) ?? {};
  // Live messages are a second way into a conversation, so the broker's own check has to agree:
  // yes for ada, no for grace, yes for mara, who is staff.
  const { mayJoin } = backend.world.broker;
  const can = (ID: number) => mayJoin(backend.world.customer(ID)!, topic);
  expect([ada, 1002, mara].map(can)).toEqual([true, false, true]);
});

test('an answer counts as unread and rings the bell, unless its reader looks at it', async () => {
  await signIn('support@example.com');
  const before = inbox().length;
  await say(supportID(ada), 'It is on its way.');
  // Set in the book because support is signed in here; ada herself would post to `viewing-topic`.
  // Only the first of the two messages may then reach her inbox.
  bookOf(backend.world).viewing.set(ada, supportID(ada));
  await say(supportID(ada), 'And here it is.');
  expect(inbox().length - before).toBe(1);
  await signIn();
  // At least two, since earlier answers from support can be unread as well.
  expect((await unread())[supportID(ada)]).toBeGreaterThanOrEqual(2);
  await fetchTool.post(`${users}update-seen`, { chat_topic_id: supportID(ada) });
  expect((await unread())[supportID(ada)]).toBe(0);
});

test('nobody takes the name of support or of another member, or is found by one that they don’t show', async () => {
  await signIn('grace@example.com');
  const rename = (UserName: string) => fetchTool.post('api/auth/update-username', { UserName });
  // Different rules refuse these. "Help desk" is joined before it is compared, "Chat Admin" fails
  // on a single word, letters of other alphabets fail outright, and the last is longer than 100
  // characters.
  for (const name of [
    'Mara Ellison',
    'mara  ellison ✓',
    'Маra Eliison',
    'Tarvelle Support',
    'Official Support',
    'Help desk',
    'Chat Admin',
    'ꜱᴜᴘᴘᴏʀᴛ',
    'Мага Еллисон',
    'Áda',
    'x'.repeat(1000),
  ]) {
    await expect(rename(name)).rejects.toMatchObject({ data: { Error: { Message: 'Please choose another name.' } } });
  }
  // Allowed, though it begins like the name of a staff member: only a name that contains the whole
  // of theirs is refused.
  await rename('Mara');
  const search = async (keyword: string) =>
    (await fetchTool.get<{ result: { display_name: string }[] }>('chat-api/user/search', { params: { keyword } }))
      .result;
  const { FullName } = backend.world.customer(1002)?.profile ?? {};
  // Grace now goes by her new name, so her full name must not lead to her.
  expect(await search(String(FullName))).toEqual([]);
  expect((await search('mara')).map((one) => one.display_name)).toEqual(
    expect.arrayContaining(['Mara', 'Mara Ellison']),
  );
});

test('nobody fills the conversation or an inbox with one message', async () => {
  await signIn('grace@example.com');
  await expect(say(groupID, 'z'.repeat(1_000_000))).rejects.toMatchObject({ status: 400 });
  await say(groupID, JSON.stringify(['Hi ', { text: '@ada', id: ada }, '\n'.repeat(9000), 'x'.repeat(9000)]));
  expect(inbox(groupID).at(-1)?.ViewingContent).toMatch(/^Hi @ada x{192}…$/);
});

test('a reaction is an emoji that exists', async () => {
  await signIn();
  const react = (code: string) =>
    fetchTool.post(`${users}react/${topicOf(backend.world, groupID)?.messages[0]?.id}`, { react: code });
  await expect(react(':call_us_at_619_555_0142:')).rejects.toMatchObject({ status: 400 });
  expect(await react(':heart:')).toMatchObject({ result: { react: expect.stringContaining(':heart:') } });
});

test('everybody has one answer to a quiz, and a right one brings points', async () => {
  await signIn();
  const points = async () =>
    (await fetchTool.get<{ data: { amount: number } }>('saving-api/reward/membership/')).data.amount;
  // Comes before the first reading, so that this point isn't part of the difference.
  addPoints(backend.world, backend.world.customer(ada)!, 1, 'user_badge_result');
  const before = await points();
  const { id, question } = startQuiz(backend.world);
  const answer = (pick: unknown) => fetchTool.post(`saving-api/content/live-chat-quiz/${id}/`, { answer: pick });
  // Null becomes 0, which is no answer's number. The refusal must not use up the one answer, as
  // the next line shows.
  await expect(answer(null)).rejects.toMatchObject({ data: { error: { message: 'Invalid answer' } } });
  expect(await answer(String(question.correct))).toMatchObject({ result: 1, correct_answer_id: question.correct });
  await expect(answer(String(question.correct))).rejects.toBeTruthy();
  expect((await points()) - before).toBe(100);
  expect(await fetchTool.get('saving-api/content/live-chat-quiz/')).toEqual({});
});
