/*
 * Tests the forum over HTTP with two customers, one who mostly writes and one who mostly reads and
 * reacts. Requests go through ask, which signs them with the key of whoever is asking and returns
 * status and body, so refusals can be checked like successes. The world behind the backend is
 * touched directly just to hand out keys, move the clock, change a profile or look up a thread.
 */
import { askBackend, backendForEachTest, giveKey } from '../../forTests';
import { minute } from '../../time';
import { bookOf } from './book';

/**
 * Both must already exist in the backend's sample data: the names expected in the reply and
 * notification test are theirs.
 */
const [writer, reader] = [1180, 1181];
const backend = backendForEachTest();

beforeEach(() => {
  for (const ID of [writer, reader]) giveKey(backend.world, { ID }, `key-${ID}`);
});

async function ask(who: number, path: string, method = 'GET', body?: object) {
  const url = `${backend.url}community-api/forum/${path}`;
  const { status, told } = await askBackend(url, { key: `key-${who}`, method, body });
  return { status, body: told };
}
/**
 * The content travels as a JSON string of nodes inside the JSON body, with the plain text beside
 * it. Category 11 is the first sub-category of the first category, which the count of new threads
 * below relies on.
 */
const texts = (title: string) => ({
  title,
  category: 11,
  content: JSON.stringify([{ type: 'paragraph', children: [{ text: title }] }]),
  raw_content: title,
});
const thread = async (who: number, id: number) => (await ask(who, `topics/${id}/`)).body;

test('a draft is its author’s alone until it is published, and a published thread never turns back', async () => {
  const { id, status } = (await ask(writer, 'edit-topics/?status=preview', 'POST', texts('First'))).body;
  expect(status).toBe('preview');
  // Others get 404 rather than 403, so the answer doesn't reveal that a draft exists.
  expect((await ask(reader, `topics/${id}/`)).status).toBe(404);

  // Saving alone publishes nothing.
  expect((await ask(writer, `edit-topics/${id}/`, 'PUT', texts('Second'))).body.status).toBe('preview');
  await ask(writer, `edit-topics/${id}/activate/`, 'POST');
  // Asking for a preview again changes the title but not the status: the reader still sees the
  // thread, now as "Third".
  await ask(writer, `edit-topics/${id}/?status=preview`, 'PUT', texts('Third'));
  expect(await thread(reader, id)).toMatchObject({ status: 'active', title: 'Third' });
});

test('nobody changes or deletes what somebody else has written', async () => {
  const { id } = (await ask(writer, 'edit-topics/', 'POST', texts('Mine'))).body;
  const { content } = texts('Mine too');
  const reply = (await ask(writer, 'edit-topic-replies/', 'POST', { content, topic: id })).body;
  const tries = [
    [`edit-topics/${id}/`, 'PUT', texts('Yours')],
    [`edit-topics/${id}/`, 'DELETE'],
    [`edit-topic-replies/${reply.id}/`, 'PUT', { content: '[]', topic: id }],
    [`edit-topic-replies/${reply.id}/`, 'DELETE'],
  ] as const;
  for (const [path, method, body] of tries) expect((await ask(reader, path, method, body)).status).toBe(403);
  // A refusal must also leave things as they were: thread and reply are still there, and the reply
  // has its old text.
  expect((await ask(reader, `replies/?topic=${id}`)).body.results).toMatchObject([{ content }]);
});

test('reading lowers the count of new threads, and counts one view a visit', async () => {
  const { id } = (await ask(writer, 'edit-topics/', 'POST', texts('News'))).body;
  const news = async () => {
    const [{ sub_categories }] = (await ask(reader, 'categories/?all=0')).body;
    return sub_categories[0].topic_new_count;
  };
  // Sample threads may count as new too, so the test compares with this number instead of
  // expecting a fixed one.
  const before = await news();
  expect((await thread(reader, id)).view).toBe(1);
  expect((await thread(reader, id)).view).toBe(1);
  expect(await news()).toBe(before - 1);
  // A visit lasts until 30 minutes have passed since the last opening, and each opening starts
  // that time anew. 31 minutes later the same reader counts as a second view.
  backend.world.clock.move(31 * minute);
  expect((await thread(reader, id)).view).toBe(2);
});

test('an answer stays one when it is changed, and tells those who want to hear', async () => {
  const { id } = (await ask(writer, 'edit-topics/', 'POST', texts('Question'))).body;
  await ask(writer, `edit-topics/${id}/subscribe/`, 'POST');
  const say = (who: number, text: string, reply_to?: number) =>
    ask(who, 'edit-topic-replies/', 'POST', { content: texts(text).content, topic: id, reply_to });
  const first = (await say(writer, 'one')).body;
  const second = (await say(reader, 'two', first.id)).body;
  // Leaves out reply_to on purpose: the change must keep the link to the first reply, not clear
  // it.
  const changed = { content: texts('three').content, topic: id };
  expect((await ask(reader, `edit-topic-replies/${second.id}/`, 'PUT', changed)).body).toMatchObject({
    ...{ reply_to_id: first.id, reply_to_user_name: 'elowen', content: changed.content },
  });

  const headers = { authorization: `Bearer key-${writer}` };
  const inbox = await fetch(`${backend.url}api/auth/notification?category=0`, { headers });
  const told = (await inbox.json()).Result.filter(({ ViewingTitle }: never) => ViewingTitle === 'New comment');
  // Exactly one notification is expected, though the thread saw two replies and a change: the
  // writer's own reply and the edit tell the subscriber nothing.
  expect(told).toMatchObject([{ ViewingContent: 'saoirse has commented on “Question”.' }]);
});

test('the same reaction a second time takes it back', async () => {
  const { id } = (await ask(writer, 'edit-topics/', 'POST', texts('Nice'))).body;
  const like = (who: number) => ask(who, `edit-topics/${id}/like/`, 'POST', { interaction: ':+1:' });
  await like(writer);
  await like(reader);
  expect((await thread(reader, id)).interaction_details).toEqual([{ ':+1:': 2 }]);
  await like(reader);
  await like(writer);
  // When the last person takes a reaction back, its entry goes too, so the list is empty rather
  // than showing a count of 0.
  expect((await thread(reader, id)).interaction_details).toEqual([]);
});

test('a thread holds nobody up: neither with invented reactions, nor with an endless summary, nor with the name of support', async () => {
  // Without a user name the forum shows "Member" and doesn't fall back on the full name.
  Object.assign(backend.world.customer(writer)?.profile ?? {}, { UserName: '', FullName: 'Mara Ellison' });
  const { id, user_name } = (await ask(writer, 'edit-topics/', 'POST', texts('Nice'))).body;
  expect(user_name).toBe('Member');
  const like = await ask(reader, `edit-topics/${id}/like/`, 'POST', { interaction: ':call_us_at_619_555_0142:' });
  const long = { ...texts('Long'), raw_content: 'y'.repeat(1_000_000) };
  expect([like.status, (await ask(writer, 'edit-topics/', 'POST', long)).status]).toEqual([400, 400]);
});

test('there is a month of talk, with a thread that fills three pages', async () => {
  const { count } = (await ask(reader, 'topics/')).body;
  expect(count).toBeGreaterThan(60);
  const long = [...bookOf(backend.world).threads.values()].find(({ title }) => title.startsWith('How do you keep'))!;
  const page = async (number: number) =>
    (await ask(reader, `replies/?topic=${long.id}&page_size=20&page=${number}`)).body;
  // 45 replies at 20 a page leave 5 for the third. The count is that of the whole thread,
  // whichever page is asked for.
  expect([(await page(1)).results.length, (await page(3)).results.length, (await page(1)).count]).toEqual([20, 5, 45]);
});
