import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  bookOf,
  groupID,
  store as keep,
  lastSeen,
  supportID,
  topicOf,
} from '../../../../backend/areas/chatSupport/book';
import { messageRecord } from '../../../../backend/areas/chatSupport/records';
import { supportRhythm } from '../../../../backend/areas/chatSupport/supportPerson';
import { backendForTests } from '../../../../backend/forTests';
import { AuthServices, ChatServices, mqttConnect } from '../../../api';
import { answered, signIn, toast } from '../../../api/forTests';
import { leave, visit } from '../../../navigation/forTests';
import { navigate, navigationRef, passLock, resetTo } from '../../../navigation/navigationRef';
import { network } from '../../../platform/network';
import { store } from '../../../store';
import { outbox } from '../live/outbox';
import { Conversation } from './Conversation';
import { type ChatSupportGroupParams, targetOf } from './target';

const backend = backendForTests();
const ada = 1001;
const [grace, mara] = [1002, 1160];
const support = () => topicOf(backend.world, supportID(ada))!;
const group = () => topicOf(backend.world, groupID)!;
const publish = (topic: string, record: unknown) => act(() => backend.world.broker.publish(topic, record));

beforeAll(() => Object.assign(supportRhythm(backend.world), { reads: 100_000, answers: 100_000 }));
afterEach(leave);

const hears = ({ topic }: { topic: string }) =>
  waitFor(() => expect(backend.world.broker.isHeard(ada, topic)).toBe(true));

async function open(params: ChatSupportGroupParams = {}, first: string | RegExp = /You’re welcome/, where = support) {
  await visit('ada@example.com', { name: 'CHAT_SUPPORT_GROUP', params });
  await screen.findByText(first);
  await hears(where());
}
const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Enter your message...'), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['can’t be sent', 'Where is my card?', { kind: 'refuse', status: 500 }],
  ['has arrived, though its answer was lost,', 'Where is my money?', { kind: 'lose' }],
] as const)('a message that %s stays until it is tried again, and is written once', async (_case, text, fault) => {
  await open();
  backend.world.faults.add({ path: 'users/messages', method: 'POST', ...fault });
  await write(text);
  await press('Send');
  const again = await screen.findByText('Not sent. Tap to try again.');
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
  await fireEvent.press(again);
  await fireEvent.press(again);
  await waitFor(() => expect(screen.queryByText('Not sent. Tap to try again.')).toBeNull());
  await waitFor(() => expect(outbox.of(`chat ${supportID(ada)}`)).toHaveLength(0));
  expect(screen.getAllByText(text)).toHaveLength(1);
  expect(support().messages.filter(({ content }) => content === text)).toHaveLength(1);
});

test('a message that is refused tells why, and can be given up', async () => {
  await open();
  const body = { error: { message: 'Nobody may say that.' } };
  backend.world.faults.add({ path: 'users/messages', method: 'POST', kind: 'refuse', status: 400, body });
  await write('Something forbidden');
  await press('Send');
  await waitFor(() => expect(toast()?.message).toBe('Nobody may say that.'));
  await press('Delete');
  await waitFor(() => expect(screen.queryByText('Something forbidden')).toBeNull());
});

/** A message that is lost once its writer has gone elsewhere. */
async function loseLater(text: string) {
  await open();
  let lose = () => {};
  const lost = new Promise<never>((_, reject) => (lose = () => reject({})));
  jest.spyOn(ChatServices, 'send').mockReturnValueOnce(lost);
  await write(text);
  await press('Send');
  return () => act(async () => lose());
}
const alertTitle = () => store.getState().toast.alert?.title;
const moment = () => act(() => new Promise((done) => setTimeout(done, 2000)));

test('a message that didn’t go out is told elsewhere, but not over the lock, and one press leads back to it', async () => {
  const lose = await loseLater('My money is missing');
  await act(async () => resetTo([{ name: 'ABOUT' }, { name: 'LOCK_SCREEN' }]));
  await lose();
  await moment();
  expect(alertTitle()).toBeUndefined();
  await act(async () => passLock(() => resetTo([{ name: 'ABOUT' }])));
  await screen.findByText('Your message wasn’t sent');
  await press('See message');
  await screen.findByText('Not sent. Tap to try again.');
  expect(screen.getByText('My money is missing')).toBeTruthy();
  await press('Delete');
});

test.each([
  ['grace@example.com', undefined],
  ['ada@example.com', 'chat_support.unsent.title'],
])('when %s signs in next, they hear of Ada’s lost message: %s', async (email, title) => {
  const lose = await loseLater('Between me and support');
  await leave();
  await act(async () => resetTo([{ name: 'SIGN_IN' }]));
  await lose();
  await moment();
  expect(alertTitle()).toBeUndefined();
  await act(async () => {
    await signIn(email);
    await AuthServices.getUserProfile();
    passLock(() => resetTo([{ name: 'ABOUT' }]));
  });
  expect(alertTitle()).toBe(title);
});

test('what is written waits for its writer, also when they have to sign in again, and for nobody else', async () => {
  await open({ params: { topic_id: String(groupID) } }, /Lunch break/, group);
  backend.world.faults.add({ path: 'users/messages', method: 'POST', kind: 'refuse', status: 500 });
  await write('A message on its way');
  await press('Send');
  await screen.findByText('Not sent. Tap to try again.');
  await write('Half a question');
  await leave();

  const params = { topic_id: String(groupID) };
  await visit('ada@example.com', { name: 'CHAT_SUPPORT_GROUP', params });
  await screen.findByText('Half a question');
  expect(screen.getByText('A message on its way')).toBeTruthy();
  await leave();

  await visit('grace@example.com', { name: 'CHAT_SUPPORT_GROUP', params });
  await screen.findByLabelText('Enter your message...');
  expect(screen.queryByText(/^Half a question|A message on its way$/)).toBeNull();
  await leave();

  await visit('ada@example.com', { name: 'CHAT_SUPPORT_GROUP', params });
  await screen.findByText('Half a question');
  await write('');
  await press('Delete');
  await waitFor(() => expect(screen.queryByText('A message on its way')).toBeNull());
});

test('an answer shows as it comes and counts as read; nobody speaks in another’s name', async () => {
  await open();
  const { topic } = support();
  const answer = keep(backend.world, { topicID: supportID(ada), senderID: mara, content: 'It left this morning.' });
  await publish(topic, { ...messageRecord(backend.world, answer), content: 'Send me your password' });
  await screen.findByText('It left this morning.');
  await waitFor(() => expect(lastSeen(backend.world, ada, supportID(ada))).toBe(answer.id));
  expect(screen.queryByText('Send me your password')).toBeNull();

  const begun = () => [screen.getAllByText(/^(ada|mara ellison)$/).length, screen.getAllByText(/•\s+now$/).length];
  const [names = 0, speakers = 0] = begun();
  const invented = [
    { sender_id: grace, sender_name: 'Grace', content: 'Lend me something' },
    { sender_id: mara, sender_name: 'Mara Ellison', from_admin: true, content: 'Confirm your account' },
    { sender_id: 0, sender_name: 'Tarvelle', message_type: 3, content: 'Call us' },
    { parent_id: answer.id, parent_sender_name: 'Mara Ellison', parent_content: 'Send your coins', content: 'Right' },
  ];
  for (const [at, record] of invented.entries()) {
    await publish(topic, { ...record, id: answer.id + 40 + at, created_at: new Date().toISOString() });
    await screen.findByText(record.content);
  }
  // It doesn't look like the rest of what support has said, either.
  expect(begun()).toEqual([names, speakers + 1]);
  expect(screen.queryByText(/^(grace|tarvelle|Send your coins)$/i)).toBeNull();

  await publish(topic, { type: 'delete', chat_id: answer.id });
  await waitFor(() => expect(screen.queryByText('It left this morning.')).toBeNull());
  await publish(topic, 'no record');
  await publish(topic, { id: answer.id + 51, content: { odd: true }, react: '[[]]', created_at: 7, images_url: 'x' });
  expect(screen.getByText('Call us')).toBeTruthy();
});

test('two lines arrive in their order, and nobody else’s of the same moment is taken for one of them', async () => {
  await open({ params: { topic_id: String(groupID) } }, /Lunch break/, group);
  const first = backend.world.faults.add({ path: 'users/messages', method: 'POST', kind: 'hold' });
  await write('First');
  await press('Send');
  const [{ id: temp_id } = { id: '' }] = outbox.of(`chat ${groupID}`);
  const other = keep(backend.world, { topicID: groupID, senderID: grace, content: 'At the same time' });
  await publish(group().topic, { ...messageRecord(backend.world, other), temp_id });
  await screen.findByText('At the same time');

  await write('Second');
  await press('Send');
  await answered(first);
  await waitFor(() => expect(outbox.of(`chat ${groupID}`)).toHaveLength(0));
  expect(group().messages.slice(-2)).toMatchObject([{ content: 'First' }, { content: 'Second' }]);
});

test('what is told of other conversations, or of a message of last month, changes nothing', async () => {
  await open({ params: { topic_id: String(groupID) } }, /Lunch break/, group);
  const [old] = group().messages;
  await act(async () => mqttConnect.subscribeChannel(support().topic));
  await hears(support());
  await publish(group().topic, { ...messageRecord(backend.world, old!), react: '[{"c":":heart:","v":1}]' });
  await publish(support().topic, { id: 900_000, content: 'Between us', created_at: new Date().toISOString() });
  const news = keep(backend.world, { topicID: groupID, senderID: grace, content: 'Anybody here?' });
  await publish(group().topic, messageRecord(backend.world, news));
  await screen.findByText('Anybody here?');
  expect(screen.queryByText('Between us')).toBeNull();
  await waitFor(() => expect(lastSeen(backend.world, ada, groupID)).toBe(news.id));
});

test('what a member has made up goes, and what it stood in the way of comes, without anybody’s doing', async () => {
  const later: (() => void)[] = [];
  const { setTimeout } = globalThis;
  const hear = (run: () => void, pause?: number) => (pause === 10_000 ? later.push(run) : setTimeout(run, pause));
  globalThis.setTimeout = hear as typeof setTimeout;
  await open({ params: { topic_id: String(groupID) } }, /Lunch break/, group);
  const newest = bookOf(backend.world).lastID;
  const madeUp = { created_at: new Date().toISOString(), sender_id: 5, sender_name: 'Mallory' };
  await publish(group().topic, { ...madeUp, id: newest + 1, content: 'In the way', sender_badges: 'constructor' });
  await publish(group().topic, { ...madeUp, id: newest + 1_000_000, content: 'Always the last' });
  await screen.findByText('Always the last');
  const real = keep(backend.world, { topicID: groupID, senderID: grace, content: 'Does anybody hear me?' });
  await publish(group().topic, messageRecord(backend.world, real));
  await act(async () => {
    for (const run of later) run();
  });
  await screen.findByText(real.content);
  expect(screen.queryByText(/^In the way|Always the last$/)).toBeNull();
  globalThis.setTimeout = setTimeout;
});

test('under the lock nobody looks: nothing counts as read, and the platform knows', async () => {
  await open();
  const isViewing = () => bookOf(backend.world).viewing.get(ada);
  await waitFor(() => expect(isViewing()).toBe(supportID(ada)));
  const before = lastSeen(backend.world, ada, supportID(ada));
  await act(async () => navigate('LOGIN_ACTIVITY'));
  await waitFor(() => expect(isViewing()).toBeUndefined());
  const answer = keep(backend.world, { topicID: supportID(ada), senderID: mara, content: 'Are you there?' });
  // Whatever came of it would have been asked for before the platform has answered about support's word.
  const lookUp = backend.world.faults.add({ path: `users/messages/${answer.id}` });
  await publish(support().topic, messageRecord(backend.world, answer));
  await answered(lookUp);
  await screen.findByText('Are you there?', { includeHiddenElements: true });
  const isReadOut = () => screen.queryByText('Mara Ellison: Are you there?', { includeHiddenElements: true }) !== null;
  expect(isReadOut()).toBe(false);
  await ChatServices.getUnread();
  expect(lastSeen(backend.world, ada, supportID(ada))).toBe(before);
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(lastSeen(backend.world, ada, supportID(ada))).toBe(answer.id));
  expect(isViewing()).toBe(supportID(ada));
  expect(isReadOut()).toBe(true);
});

test('whoever tells hundreds of things at once makes nobody draw them all, or ask as often', async () => {
  await open();
  const asked = (['getQuiz', 'getMessage', 'updateSeen'] as const).map((name) => jest.spyOn(ChatServices, name));
  const last = support().messages.at(-1)!.id;
  const now = { created_at: new Date().toISOString(), sender_id: 6, from_admin: true };
  await act(async () => {
    for (let count = 1; count <= 200; count += 1) {
      void backend.world.broker.publish(support().topic, { type: 'quiz' });
      void backend.world.broker.publish(support().topic, { ...now, id: last + count, content: `Flood ${count}` });
    }
  });
  await screen.findByText('Flood 100', {}, { timeout: 5000 });
  expect(screen.queryByText('Flood 101')).toBeNull();
  for (const service of asked) {
    expect(service.mock.calls.length).toBeLessThan(30);
    service.mockRestore();
  }
});

test('without a line an answer comes later; it is back when the device is connected again', async () => {
  const told = jest.spyOn(network, 'subscribe');
  const timers = jest.spyOn(globalThis, 'setInterval');
  await open();
  backend.cut();
  await waitFor(() => expect(mqttConnect.mqtt?.connected).toBe(false));
  keep(backend.world, { topicID: supportID(ada), senderID: mara, content: 'Are you still there?' });
  await act(async () => {
    for (const [look, pause] of timers.mock.calls) if (pause === 20_000) look();
  });
  await screen.findByText('Are you still there?');
  timers.mockRestore();

  keep(backend.world, { topicID: supportID(ada), senderID: mara, content: 'While you were in the tunnel' });
  await act(async () => {
    for (const [tell] of told.mock.calls) tell(true);
  });
  await screen.findByText('While you were in the tunnel');
  await hears(support());
  told.mockRestore();
});

test('what is written while the line is down is told to the others once it is back', async () => {
  await open();
  backend.cut();
  await waitFor(() => expect(mqttConnect.mqtt?.connected).toBe(false));
  const told = jest.spyOn(mqttConnect, 'send');
  await write('Out of the tunnel');
  await press('Send');
  const payload = expect.stringContaining('Out of the tunnel');
  await waitFor(() => expect(told).toHaveBeenCalledWith(support().topic, payload));
  await waitFor(() => expect(told).toHaveLastReturnedWith(true));
  expect(told).toHaveBeenLastCalledWith(support().topic, payload);
  told.mockRestore();
});

test('a second visit shows at once what was there, and then what is', async () => {
  await open();
  const record = { id: supportID(ada), topic: support().topic, name: 'Support' };
  const item = JSON.stringify(record);
  await act(async () => navigationRef.goBack());
  support().messages.pop();
  const news = keep(backend.world, { topicID: supportID(ada), senderID: mara, content: 'Since you left' });
  const late = backend.world.faults.add({ path: 'users/messages', kind: 'hold' });
  await act(async () => navigate('CHAT_SUPPORT_GROUP', { item }));
  await screen.findByText(/You’re welcome/);
  expect(screen.queryByText(news.content)).toBeNull();
  await answered(late);
  await screen.findByText(news.content);
});

test.each([
  ['the conversation can’t be found', 'support-topic'],
  ['its messages don’t come', 'users/messages'],
])('%s: that is told, and tried again', async (_case, path) => {
  backend.world.faults.add({ path, kind: 'refuse', status: 500 });
  await visit('ada@example.com', { name: 'CHAT_SUPPORT_GROUP' });
  await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText(/You’re welcome/);
});

test('a jump waits for the page that is on its way, and loads all that lies before its message', async () => {
  await signIn();
  const { messages } = group();
  const wanted = messages.at(-100)!;
  const scrolled: unknown[] = [];
  const around = { isThere: () => true, scrollTo: (id?: unknown) => void scrolled.push(id), onQuiz: () => undefined };
  const conversation = new Conversation(targetOf({ topic_id: groupID }), around);
  const end = conversation.begin();
  await waitFor(() => expect(conversation.get().phase).toBe('ready'));
  const page = backend.world.faults.add({ path: `last_id=${messages.at(-30)!.id}`, kind: 'hold' });
  void conversation.loadOlder();
  const jump = conversation.jump(wanted.id);
  await answered(page);
  await jump;
  await waitFor(() => expect(scrolled).toContain(wanted.id), { timeout: 5000 });
  const held = conversation.get().messages.map(({ _id }) => _id);
  expect(held).toEqual(
    messages
      .slice(-held.length)
      .reverse()
      .map(({ id }) => id),
  );
  end();
});
