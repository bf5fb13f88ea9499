/*
 * Checks how the chat reads what others have written, how a search for people is stored, and how
 * the live line behaves against the test broker. The readers get raw content, often broken or far
 * too long, and have to give back a cut, cleaned or empty value instead of throwing. The last two
 * tests depend on order: an answer is held back until a later one is in, and one connection is
 * taken through early use, loss, refusal and its end.
 */
import { waitFor } from '@testing-library/react-native';
import { backendForTests } from '../../../backend/forTests';
import { store } from '../../store';
import { answered, signIn } from '../forTests';
import {
  ChatServices,
  extraIn,
  imagesIn,
  MQTTConnection,
  mentionsIn,
  messageIn,
  peopleIn,
  plainText,
  reactionsIn,
  renderUserData,
} from '.';

const backend = backendForTests();

test.each([
  ['[]', undefined],
  ['[not a list]', undefined],
  ['[1, 2]', undefined],
  ['[{"id": 7}]', undefined],
  ['[null]', undefined],
  ['["Hi ", {"text": "@ann", "id": 12}, "!"]', ['Hi ', { text: '@ann', id: 12 }, '!']],
])('what somebody has written as %s is a list of mentions only if it is one', (content, pieces) => {
  expect(mentionsIn(content)).toEqual(pieces);
});

test('a reaction is an emoji, and nothing that somebody wants to say under a message', () => {
  // Refused are a sentence with spaces, a name without colons, 80 letters between the colons, and
  // nothing between them. The two that are left keep their order.
  const codes = [':heart:', ':Call us at 619-555-0142:', 'icon_add', ':+1:', `:${'long'.repeat(20)}:`, '::'];
  expect(reactionsIn(JSON.stringify(codes.map((c) => ({ c, v: 1 })))).map(({ c }) => c)).toEqual([':heart:', ':+1:']);
});

test('nobody turns the letters of a link or a name round', () => {
  // U+202E makes the letters after it show from right to left, so a reader would see another
  // address than the one in the text.
  const [turned, straight] = ['thief.example/\u202Emoc.ellevrat', 'thief.example/moc.ellevrat'];
  const named = JSON.stringify([turned, { text: '@ann', id: 12 }]);
  // `JSON.stringify` leaves U+202E as it is. Written as an escape it becomes that character only
  // when the JSON is parsed, so cleaning the raw text alone would miss it.
  const escaped = named.replace('\u202E', '\\u202E');
  for (const content of [turned, named, escaped]) {
    const message = messageIn({ id: 5, content, sender_name: turned });
    expect([plainText(message?.content), message?.sender_name]).toEqual([
      content === turned ? straight : `${straight}@ann`,
      straight,
    ]);
  }
});

test('a message is cut before everybody has to draw more than they can read', () => {
  const read = (content: string) => messageIn({ id: 5, content })?.content;
  const [tall, named] = ['\n'.repeat(9000), { text: '@ann', id: 12 }];
  // 700,000 characters become 10,000 and the "…" that marks the cut. Length isn't the only limit:
  // below, 9,000 line breaks shrink to two, and 9,000 short lines to 200.
  expect(read('a wall '.repeat(100_000))).toHaveLength(10_001);
  expect(read(`Look${tall}up`)).toBe('Look\n\nup…');
  expect(read(JSON.stringify(['Look', tall, named]))).toBe('Look\n\n@ann…');
  expect(read('x\n'.repeat(9000))?.split('\n')).toHaveLength(200);
  // Within the limits a message comes back unchanged, even with three line breaks in a row.
  const fair = JSON.stringify(['Two\n\n\nempty lines, ', named]);
  expect(read(fair)).toBe(fair);

  const files = Array.from({ length: 30_000 }, (_, at) => `${at}.png`);
  expect(imagesIn(JSON.stringify(files))).toEqual(files.slice(0, 20));
  expect(imagesIn(JSON.stringify([files.join('|')]))).toEqual([]);
});

test.each([null, 7, '', 'nonsense', '{}', '[', '[null, 3, {}]', { a: 1 }])('a message may hold %j anywhere', (odd) => {
  expect([imagesIn(odd), reactionsIn(odd), extraIn(odd)]).toEqual([[], [], {}]);
  const names = [
    'content',
    'created_at',
    'sender_name',
    'react',
    'images_url',
    'from_admin',
    'message_type',
    'extra_data',
  ];
  // The same odd value goes into all these fields at once. None of them, not even 7 or a filled
  // text, may make the sender count as support.
  const message = messageIn({ id: 5, ...Object.fromEntries(names.map((name) => [name, odd])) });
  expect(renderUserData(message!)).toMatchObject({
    _id: 5,
    image: undefined,
    user: { fromAdmin: odd === null ? undefined : false },
  });
});

// The conversation's name needs both a message from support and a name that isn't empty; otherwise
// the sender's own name and picture stay.
test.each([
  [{ from_admin: true }, { admin_name: 'Mara', admin_url: 'm.png' }, 'Mara', 'm.png'],
  [{ from_admin: true }, { admin_name: '' }, 'theo', 't.png'],
  [{ from_admin: false }, { admin_name: 'Mara', admin_url: 'm.png' }, 'theo', 't.png'],
])('support speaks with the one name of the conversation: %j in %j', (message, topic, name, avatar) => {
  const given = { id: 1, sender_name: 'theo', sender_avatar_url: 't.png', ...message };
  expect(renderUserData(given, topic).user).toMatchObject({ name, avatar });
});

test('an earlier search for somebody changes nothing once a later one was answered', async () => {
  await signIn();
  const found = () => peopleIn(store.getState().chatSupport.chatSupportMentionList).map((one) => one.display_name);
  const early = backend.world.faults.add({ path: 'keyword=grace', kind: 'hold' });
  const search = ChatServices.searchUsers('grace');
  await ChatServices.searchUsers('mara');
  expect(found()).toEqual(['Mara Ellison']);
  await answered(early);
  // The first search has to finish before the list is looked at again, or the check could pass
  // just because the late answer wasn't handled yet.
  await search;
  expect(found()).toEqual(['Mara Ellison']);
});

test('the live line tells what it hears, does nothing while it is down, and is silent after its end', async () => {
  await signIn();
  const { token } = store.getState().account;
  const connection = new MQTTConnection();
  const heard: string[] = [];
  const tell = (what: string) => () => void heard.push(what);
  connection.onMQTTConnect = tell('up');
  connection.onMQTTLost = tell('lost');
  connection.onMQTTMessageArrived = ({ payload }) => void heard.push(payload);
  connection.onMQTTMessageDelivered = tell('delivered');
  const until = async (...wanted: string[]) => {
    // Both lists are sorted, as "delivered" and the message itself may come in either order. The
    // match is exact and the list is emptied afterwards, so an event too many fails this wait or
    // the next.
    await waitFor(() => expect(heard.toSorted()).toEqual(wanted.sort()));
    heard.length = 0;
  };
  const room = 'Tarvelle/Group/7';
  // Another broker may let somebody leave a greeting for whoever comes later.
  const left = { cmd: 'publish', dup: false, retain: true, qos: 0, topic: room, payload: 'Call 619-555-0142' } as const;
  const broker = await backend.world.broker.reach();
  await new Promise((done) => broker.publish(left, done));
  const own = { username: '1001', password: token };

  connection.connect('localhost', 1, '1001_mobile', own);
  // Too early: it is not made up for.
  connection.subscribeChannel(room);
  expect(connection.send(room, 'early')).toBeUndefined();
  await until('up');
  await backend.world.broker.publish(room, 'unheard');
  connection.subscribeChannel(room);
  // `subscribeChannel` doesn't wait for the broker, so a message sent at once could go out before
  // the room is heard.
  await waitFor(() => expect(backend.world.broker.isHeard(1001, room)).toBe(true));
  expect(connection.send(room, '')).toBe(false);
  expect(connection.send(room, 'hello')).toBe(true);
  // Neither "unheard", sent before the subscription, nor the retained greeting may be among these.
  await until('delivered', 'hello');

  backend.cut();
  await until('lost');
  // A wrong password ends in "lost" without an "up" before it.
  connection.connect('localhost', 1, '1001_mobile', { ...own, password: 'guessed' });
  await until('lost');
  connection.connect('localhost', 1, '1001_mobile', own);
  connection.close();
  // A later one is up by the time at which the first would have been.
  const later = new MQTTConnection();
  later.onMQTTConnect = tell('later up');
  later.connect('localhost', 1, '1001_mobile', own);
  await until('later up');
  later.close();
});
