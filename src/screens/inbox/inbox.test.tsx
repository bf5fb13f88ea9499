/*
 * Runs the inbox against a test backend: messages are put into its world, the screen is opened
 * through the navigation, and the checks look at what a customer meets, such as rows, tabs, the
 * bell and the route. Faults are set for a certain path, so a test can refuse one request and
 * watch the next go through. The tests share one backend and one customer, which is why the inbox
 * is emptied after each. The last ones call the functions of message directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ActionSheetIOS, Linking } from 'react-native';
import { tell } from '../../../backend/areas/inbox';
import { backendForTests } from '../../../backend/forTests';
import { answered } from '../../api/forTests';
import { getCurrentRoute, navigationRef } from '../../navigation';
import { leave, visit } from '../../navigation/forTests';
import { store } from '../../store';
import { contentOf, momentOf, titleOf } from './message';

const backend = backendForTests();
const email = 'new@example.com';
const noah = () => backend.world.customerByEmail(email)!.ID;
const say = (title: string, link?: `tarvelle://${string}` | `http${string}`, about: 'system' | 'chat' = 'system') =>
  tell(backend.world, noah(), { about, title, text: `${title}, in full`, link });
/**
 * The name is anchored at its start: without isUnread it can't match a row that is still unread,
 * whose label begins with "Unread. ".
 */
const row = (title: string, isUnread = false) =>
  screen.findByRole('button', { name: new RegExp(`^${isUnread ? 'Unread. ' : ''}${title}`) });
/**
 * A string has to match the whole name, so 'System Announcement' is found only once ", Unread" is
 * gone.
 */
const tab = (name: string | RegExp) => screen.findByRole('tab', { name });
const bell = () => store.getState().account.unReadNotify;
const open = () => visit(email, { name: 'NOTIFICATIONS' });
/**
 * Answers the native menu in place of a person: the mock gives back the index of the entry among
 * the options. It has to be there before the button is pressed.
 */
const choose = async (entry: string) => {
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, answer) => answer(options.indexOf(entry)));
  await fireEvent.press(await screen.findByRole('button', { name: 'Settings' }));
};

afterEach(async () => {
  // The screen goes first, so that it isn't open any more when its messages are deleted.
  await leave();
  await fetch(`${backend.url}api/auth/notification`, { method: 'DELETE', headers: { authorization: 'Bearer noah' } });
});
beforeAll(() => {
  // For the request in afterEach that empties the inbox; without an expiry it holds for the whole
  // run.
  backend.world.sessions.set('noah', { customerID: noah(), expires: Number.POSITIVE_INFINITY });
});

test('an opened message is read, leads to its screen, and back leads to the inbox', async () => {
  say('Better together', 'tarvelle://activity');
  say('New terms');
  await open();
  await tab('System Announcement, Unread');
  await waitFor(() => expect(bell()).toBe(2));
  await fireEvent.press(await row('Better together', true));
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('ACCOUNT_ACTIVITY'));
  await act(() => navigationRef.goBack());
  await row('Better together');
  await fireEvent.press(await row('New terms', true));
  await tab('System Announcement');
  expect(bell()).toBe(0);
});

test('what was read stays so at the next visit, also while the list can’t be refreshed', async () => {
  say('New terms');
  await open();
  await fireEvent.press(await row('New terms', true));
  await row('New terms');
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(getCurrentRoute()?.name).not.toBe('NOTIFICATIONS'));
  // Set up only now, so that the first visit loads its rows and the second is refused. The row is
  // then found without a fresh list, and still as read.
  const refused = backend.world.faults.add({ path: 'notification?category', kind: 'refuse', status: 500 });
  await act(() => navigationRef.navigate('NOTIFICATIONS'));
  await answered(refused);
  await row('New terms');
});

test('a message that could not be marked stays unread, and its link is not followed', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  say('Read more', 'https://example.com/more');
  await open();
  const refused = backend.world.faults.add({ path: 'auth/notification?id', kind: 'refuse', status: 500 });
  await fireEvent.press(await row('Read more', true));
  await answered(refused);
  await row('Read more', true);
  expect(openURL).not.toHaveBeenCalled();
  // This time nothing is refused: the same tap marks the message, and its link is opened.
  await fireEvent.press(await row('Read more', true));
  await waitFor(() => expect(openURL).toHaveBeenCalledWith('https://example.com/more'));
  await row('Read more');
});

test('all can be marked and cleared, a failure changes nothing, and bell, dots and list agree', async () => {
  say('First');
  say('Second', undefined, 'chat');
  await open();
  await row('First', true);
  // Bound to PUT, so that loading the list by GET still works.
  const refused = backend.world.faults.add({ path: 'auth/notification', method: 'PUT', kind: 'refuse', status: 500 });
  await choose('Mark all as read');
  await answered(refused);
  await row('First', true);
  await choose('Mark all as read');
  await row('First');
  await tab('Notifications Announcement');
  expect(bell()).toBe(0);
  await choose('Clear All');
  await screen.findByText('No new notifications');
  // Clearing covers this category too, not just the one that was open.
  await fireEvent.press(await tab('Notifications Announcement'));
  await screen.findByText('No new notifications');
});

test('who has messages is never told that there are none', async () => {
  say('First');
  // The first load has to end in an offer to try again, not in the text for an empty inbox.
  backend.world.faults.add({ path: 'auth/notification?', method: 'GET', kind: 'refuse', status: 500 });
  await open();
  await fireEvent.press(await screen.findByText('Try again'));
  await row('First', true);
});

// A viewing text wins over a key. A key is translated and filled from Data: amount 5 gives "$5",
// and the missing recipient leaves "to .". Words that are no key stay as they are, placeholder
// included, and null content becomes an empty text.
test.each([
  [
    'ready to show',
    { ViewingTitle: 'Hi', Title: 'notification.deposit.done.title', ViewingContent: 'You' },
    'Hi',
    'You',
  ],
  [
    'named by keys',
    {
      Title: 'notification.invest.membershipPoint.title',
      Content: 'notification.transfer.sent.desc',
      Data: { amount: 5 },
    },
    'Congrats! You earned 5 membership points',
    'You sent $5 to .',
  ],
  ['of other people’s words', { Title: 'What’s 50 %{x}?', Content: null }, 'What’s 50 %{x}?', ''],
])('a message that is %s', (_case, item, title, content) => {
  expect([titleOf(item), contentOf(item)]).toEqual([title, content]);
});

test('a message is dated by the field that says it', () => {
  expect(momentOf({ CreatedAt: null, Date: '2027-01-02' })).toBe('2027-01-02');
});
