import { previewOf, rowOf, sectionsOf, titleOf } from './sections';

const group = { id: 7, name: 'Savers', description: 'All of us' };
const staffRoom = { id: 8, name: '' };
const waiting = (chat_topic_id: number, admin_id: number, admin_name: string) => ({
  chat_topic_id,
  chat_topic_name: `c${chat_topic_id}`,
  owner_email: `${chat_topic_id}@x.com`,
  admin_id,
  admin_name,
  num_unread: 2,
});
const records = [waiting(1, 5, 'Mara'), waiting(2, 6, 'Theo'), waiting(3, 5, 'Mara'), { chat_topic_id: 7 }];

test.each([
  ['a customer', records, { isAdmin: false, ID: 5 }, [['Chats', ['7']]]],
  [
    'somebody of support',
    records,
    { isAdmin: true, ID: '5' },
    [
      ['Chats', ['7']],
      ['Chats with Mara', ['1', '3']],
      ['Chats with Theo', ['2']],
    ],
  ],
  [
    'the first of support to look',
    [waiting(9, 0, '')],
    { isAdmin: true, ID: 5 },
    [
      ['Chats', ['7']],
      ['Waiting for an answer', ['9']],
    ],
  ],
])('%s finds their conversations', (_case, unread, reader, sections) => {
  const found = sectionsOf([group, staffRoom], unread, reader);
  expect(found.map(({ title, data }) => [title, data.map((one) => String(one.id ?? one.chat_topic_id))])).toEqual(
    sections,
  );
});

test.each([
  ['something new', group, [{ chat_topic_id: '7', num_unread: 3, last_content: 'Hi' }], 3, 'Savers', 'Hi'],
  ['nothing new any more', { ...group, num_unread: 3 }, [], 0, 'Savers', 'All of us'],
  ['a customer who waits', waiting(1, 0, ''), records, 2, 'C1', ''],
  [
    'a picture',
    group,
    [{ chat_topic_id: 7, last_images_url: '["a.png"]', last_sender_name: 'bob', admin_name: 'mara' }],
    0,
    'Mara',
    'Bob sent a photo.',
  ],
  ['a card', { id: 7, name: 'x' }, [{ chat_topic_id: 7, last_sender_name: 'BOB' }], 0, 'X', 'Bob sent a new message'],
])('a row with %s', (_case, item, unread, count, title, preview) => {
  const row = rowOf(item, unread);
  expect([row.num_unread ?? 0, titleOf(row), previewOf(row, false)]).toEqual([count, title, preview]);
});
