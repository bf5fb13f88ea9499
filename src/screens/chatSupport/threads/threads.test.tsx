/*
 * Walks one group thread through its life against the test backend: opened and marked read,
 * extended by a live reply, answered with a message that first fails to go out, and shortened by a
 * deletion. The steps build on each other, so the counts and the message stored last depend on
 * what came before.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { groupID, store as keep, topicOf } from '../../../../backend/areas/chatSupport/book';
import { messageRecord } from '../../../../backend/areas/chatSupport/records';
import { backendForTests } from '../../../../backend/forTests';
import { ChatServices } from '../../../api';
import { leave, pressToOpen, visit } from '../../../navigation/forTests';

const backend = backendForTests();
const group = () => topicOf(backend.world, groupID)!;
const question = () => group().messages.find(({ content }) => content.startsWith('Which term would'))!;
const unreadThreads = async () => {
  const { rows } = await ChatServices.getThreads(1);
  return rows.filter(({ num_unread, parent_id }) => num_unread > 0 && parent_id === question().id);
};
afterEach(leave);

test('a thread with new replies is opened, read and answered, and goes on by itself', async () => {
  await visit('ada@example.com', { name: 'CHAT_SUPPORT_THREAD' });
  expect(await unreadThreads()).toHaveLength(1);
  const asked = await screen.findByText(/^Which term would/);
  await pressToOpen(asked, () => import('./ChatSupportReply'));
  await screen.findByText('3 more replies');
  await waitFor(async () => expect(await unreadThreads()).toHaveLength(0));

  // A message published before the screen listens to the topic would not reach it.
  await waitFor(() => expect(backend.world.broker.isHeard(1001, group().topic)).toBe(true));
  // `keep` only stores the reply; the publish after it is what tells the screen.
  const answer = keep(backend.world, { topicID: groupID, senderID: 1002, content: 'Six!', parentID: question().id });
  await act(() => backend.world.broker.publish(group().topic, messageRecord(backend.world, answer)));
  await screen.findByText('Six!');

  // The first attempt to post is dropped, which brings up the notice that sends it again when
  // tapped.
  backend.world.faults.add({ path: 'users/messages', method: 'POST', kind: 'drop' });
  await fireEvent.changeText(screen.getByLabelText('Add a reply'), 'Six it is.');
  await fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  await fireEvent.press(await screen.findByText('Not sent. Tap to try again.'));
  await waitFor(() => expect(screen.queryByText('Not sent. Tap to try again.')).toBeNull());
  await waitFor(() =>
    expect(group().messages.at(-1)).toMatchObject({ content: 'Six it is.', parentID: question().id }),
  );
  // The 3 from the start, `Six!` and `Six it is.` make 5.
  await screen.findByText('5 more replies');
  // The retried reply passes from the outbox to the stored replies and must not show up in both.
  expect(screen.getAllByText('Six it is.')).toHaveLength(1);

  // Taken out of the store as well, so that loading the replies again can't bring it back.
  const deleted = group().messages.pop();
  await act(() => backend.world.broker.publish(group().topic, { type: 'delete', chat_id: deleted?.id }));
  await waitFor(() => expect(screen.queryByText('Six it is.')).toBeNull());
});
