/*
 * Checks the small helpers of the chat with tables of cases: how an age is worded, how a file is
 * named and drawn, and when a message shows its writer. Most rows sit on a boundary or use an
 * unusual address, so a changed comparison or pattern shows up as a single failing row.
 */
import type { ChatListMessage } from '../../../api';
import { settings } from '../../../settings';
import { Utils } from '../../../utils';
import { documents } from '../img/ic_document';
import { startsRun } from '../messages/runs';
import { getTextTimeAgo } from './age';
import { getIconExtension } from './fileIcons';
import { fileLabelOf, isPicture } from './files';

const [minute, hour, day] = [60, 3600, 86_400];
// Ages are rounded down to the largest unit that fits: 13 days are 1w, and 400 / 7 = 57.1 gives
// 57w. A moment in the future counts as now.
test.each([
  [59, 'now'],
  [-600, 'now'],
  [minute, '1m'],
  [hour - 1, '59m'],
  [hour, '1h'],
  [day - 1, '23h'],
  [7 * day - 1, '6d'],
  [13 * day, '1w'],
  [400 * day, '57w'],
])('%i seconds ago is %s', (seconds, text) => {
  // Stops the clock, so that the test and `getTextTimeAgo` read the same moment. One second more
  // would turn 59 seconds into 1m.
  jest.useFakeTimers();
  expect(getTextTimeAgo(Date.now() - seconds * 1000)).toBe(text);
  jest.useRealTimers();
});

/**
 * Ends with a slash, which the rows rely on. One of them cuts it off to put an @ there: the
 * platform's host then becomes the user name in an address that leads elsewhere.
 */
const own = settings.DOMAIN_URL;
// Each row holds the address, the label, whether it is drawn as a picture, and the icon. The icon
// goes by the name alone, so pictures get `attach`.
test.each([
  [`${own}a/Q3.XLSX?key=1`, 'Q3.XLSX', false, documents.xls],
  [`${own}a/my%20cat.JPG?key=1`, 'my cat.JPG', true, documents.attach],
  ['blob:http://x.com/12-34#photo%201.png', 'photo 1.png', true, documents.attach],
  [`${own}report.pdf`, 'report.pdf', false, documents.pdf],
  [`${own}100%.txt`, '100%.txt', false, documents.attach],
  ['', '', false, documents.attach],
  // Whoever owns the place would learn who reads.
  ['https://thief.example/cat.png', 'thief.example: cat.png', false, documents.attach],
  [`${own.slice(0, -1)}@thief.example/cat.png`, 'thief.example: cat.png', false, documents.attach],
  ['//thief.example/cat.png', 'thief.example: cat.png', false, documents.attach],
  ['Q3.pdf', 'Q3.pdf', false, documents.pdf],
  ['https://thief.example/', 'thief.example', false, documents.attach],
  ['https:///thief.example/tarvelle.com/Q3.pdf', 'thief.example: Q3.pdf', false, documents.pdf],
  ['https:thief.example/%E2%80%AEfdp.exe', 'thief.example: fdp.exe', false, documents.attach],
])('the file at %s', (address, label, picture, icon) => {
  expect([fileLabelOf(address), isPicture(address)]).toEqual([label, picture]);
  // The endings are matched at the very end of the text, so the name is taken out first: with
  // `?key=1` behind it, XLSX wouldn't be found.
  expect(getIconExtension(Utils.fileNameOf(address))).toBe(icon);
});

const at = (createdAt: string, more: Partial<ChatListMessage> = {}): ChatListMessage => ({
  _id: 5,
  senderId: 12,
  createdAt,
  user: {},
  parent: {},
  ...more,
});
/**
 * Written without a time zone and so read as local time, which keeps the row about midnight true
 * wherever the tests run.
 */
const evening = at('2027-01-01T22:00:00');
// Each row holds the message, the one before it, the pinned ID and whether a new run starts. The
// pinned ID is a text while `_id` is the number 5, and they still have to match. Sender 0 starts a
// run even after another message from sender 0.
test.each([
  ['the same person’s next message', at('2027-01-01T23:59:00'), evening, undefined, false],
  ['the first one', evening, undefined, undefined, true],
  ['another person’s', at('2027-01-01T23:00:00', { senderId: 13 }), evening, undefined, true],
  ['the first one after midnight', at('2027-01-02T00:01:00'), evening, undefined, true],
  ['one of another kind', at('2027-01-01T23:00:00', { message_type: 2 }), evening, undefined, true],
  ['the pinned one', at('2027-01-01T23:00:00'), evening, '5', true],
  ['the platform’s', at('2027-01-01T23:00:00', { senderId: 0 }), { ...evening, senderId: 0 }, undefined, true],
])('%s shows who has written it: %#', (_case, message, before, pinedId, starts) => {
  expect(startsRun(message, before, pinedId)).toBe(starts);
});
