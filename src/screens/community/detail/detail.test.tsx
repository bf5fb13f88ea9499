import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import shortNames from 'emojibase-data/en/shortcodes/iamcal.json';
import { addReply, addThread, bookOf, repliesTo } from '../../../../backend/areas/community/book';
import { backendForTests } from '../../../../backend/forTests';
import { AuthServices } from '../../../api';
import { answered, says, signIn } from '../../../api/forTests';
import { t } from '../../../i18n';
import { getCurrentRoute, navigate, navigationRef, resetTo } from '../../../navigation';
import { leave, press, visit, write } from '../../../navigation/forTests';
import { appState } from '../../../platform/appState';
import { store } from '../../../store';

jest.mock('../../../platform/richText', () => jest.requireActual('../forTests').plainEditor);

const backend = backendForTests();
const [writer, reader] = [1180, 1181];
const paragraph = (text: string) => JSON.stringify([{ type: 'paragraph', children: [{ text }] }]);

const add = (title: string, content = paragraph(title)) =>
  addThread(backend.world, { title, content, category: 12, authorID: writer, publishedAt: backend.world.clock.now() });
const say = (threadID: number, text: string, authorID = reader) =>
  addReply(backend.world, { threadID, authorID, content: paragraph(text) });
const open = (thread: { id: number; title: string }, email = 'reader@example.com') =>
  visit(email, { name: 'COMMUNITY_THREAD_DETAIL', params: { thread: { ...thread, read: true } as never } });
const comments = () => screen.getAllByRole('button', { name: 'Reply' }).length;

afterEach(leave);

test('a comment that can’t be sent stays in the form, and is posted once', async () => {
  const thread = add('Where do I post this?');
  await open(thread);
  await press('Write a comment');
  await write('Your text', 'A long answer.');
  backend.world.faults.add({ path: 'edit-topic-replies', kind: 'refuse', body: { detail: 'Too busy.' } });
  await press('Comment');
  await says('Too busy.');
  expect(repliesTo(backend.world, thread.id)).toHaveLength(0);

  const late = backend.world.faults.add({ path: 'edit-topic-replies', kind: 'hold' });
  await press('Comment');
  await screen.findByText('Posting...');
  await press('Posting...');
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await screen.findByText('Posting...');
  await answered(late);
  await screen.findByText('A long answer.');
  expect(repliesTo(backend.world, thread.id)).toHaveLength(1);
});

test('a comment whose answer is lost shows below the form that still holds it, and isn’t posted twice', async () => {
  const thread = add('Has it arrived?');
  await open(thread);
  await press('Write a comment');
  await write('Your text', 'Anybody there?');
  backend.world.faults.add({ path: 'edit-topic-replies', kind: 'lose' });
  await press('Comment');
  await says('common.error');
  await screen.findByText('Anybody there?', { includeHiddenElements: true });
  await screen.findByDisplayValue('Anybody there?');
  await press('Comment');
  await waitFor(() => expect(screen.queryByDisplayValue('Anybody there?')).toBeNull());
  expect(repliesTo(backend.world, thread.id)).toHaveLength(1);
});

test('a comment outlives the session in which it was begun, and not the form that its author has closed', async () => {
  const thread = add('How long may I think about it?');
  await open(thread);
  await press('Write a comment');
  await write('Your text', 'Three hours of thought.');
  backend.world.sessions.clear();
  await press('Comment');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('SIGN_IN'));
  await leave();

  await open(thread);
  await press('Write a comment');
  await screen.findByDisplayValue('Three hours of thought.');
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await press('Write a comment');
  await waitFor(() => expect(screen.queryByDisplayValue('Three hours of thought.')).toBeNull());
});

test('a comment that arrives while somebody else is here isn’t written anew', async () => {
  const thread = add('Who is there?');
  await open(thread);
  await press('Write a comment');
  await write('Your text', 'It was me.');
  const late = backend.world.faults.add({ path: 'edit-topic-replies', kind: 'hold' });
  await press('Comment');
  await signIn('grace@example.com');
  await act(async () => {
    await AuthServices.getUserProfile();
    resetTo([{ name: 'ABOUT' }]);
  });
  await answered(late);
  await leave();

  await open(thread);
  await screen.findByText('It was me.');
  await press('Write a comment');
  await screen.findByLabelText('Your text');
  expect(screen.queryByDisplayValue('It was me.')).toBeNull();
});

test('a comment is still there after another screen has lain over it, and when the phone has closed the application', async () => {
  const hearing = jest.spyOn(appState, 'subscribe');
  const thread = add('Where was I?');
  await open(thread);
  await press('Write a comment');
  await write('Your text', 'Half a thought');
  await act(async () => navigate('COMMUNITY'));
  await waitFor(() => expect(screen.queryByDisplayValue('Half a thought')).toBeNull());
  await act(async () => navigationRef.goBack());
  await screen.findByDisplayValue('Half a thought');

  await write('Your text', 'Half a thought, and more');
  await act(async () => {
    for (const [tell] of hearing.mock.calls) tell('background');
  });
  expect(JSON.stringify(store.getState().reducer)).toContain('Half a thought, and more');
  await press('Comment');
  await screen.findByText('Half a thought, and more');
  expect(JSON.stringify(store.getState().reducer)).not.toContain('Half a thought, and more');
});

test('an answer to a comment that has gone meanwhile is kept, and then said to the thread', async () => {
  const thread = add('Is anybody listening?');
  const gone = say(thread.id, 'I take that back');
  await open(thread);
  await press('Reply');
  await write('Your text', 'A careful answer.');
  bookOf(backend.world).replies.delete(gone.id);
  await press('Comment');
  await says('This comment isn’t there any more.');
  await press('Comment');
  await screen.findByText('A careful answer.');
  expect(screen.queryByText('I take that back')).toBeNull();
  expect(repliesTo(backend.world, thread.id)).toMatchObject([{ answers: undefined }]);
});

test('no comment is missed after a failed page and a deleted comment', async () => {
  const thread = add('Who has counted?');
  for (let turn = 1; turn <= 45; turn += 1) say(thread.id, `Number ${turn}`);
  await open(thread);
  await screen.findByText('Number 45');
  backend.world.faults.add({ path: 'forum/replies/', kind: 'drop' });
  const more = async () => fireEvent.press(await screen.findByText('Load more...'));
  await more();
  await screen.findByText(t('common.load_more_failed'));
  await more();
  await waitFor(() => expect(comments()).toBe(40));

  const own = screen.getAllByRole('button', { name: 'Your comment' });
  await fireEvent.press(own[0]!);
  await press('Remove comment');
  await press('Confirm');
  await says('community.delete_reply_success_msg');
  expect(screen.queryByText('Number 45')).toBeNull();
  await waitFor(() => expect(comments()).toBe(40));
  await more();
  await screen.findByText('Number 1');
  expect(comments()).toBe(44);
});

test('a thread that can’t be loaded offers another try, and nothing that would be said to nobody', async () => {
  const thread = add('On its way');
  backend.world.faults.add({ path: `forum/topics/${thread.id}`, kind: 'drop' });
  await open(thread);
  await screen.findByText('Try again');
  expect(screen.queryByText('Write a comment')).toBeNull();
  await press('Try again');
  await screen.findByText('Write a comment');
});

test('a thread that its author has deleted is told as gone', async () => {
  const thread = add('Short-lived');
  bookOf(backend.world).threads.delete(thread.id);
  await open(thread);
  await screen.findByText('This thread isn’t there any more.');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('only its author is offered to change a thread or a comment', async () => {
  const thread = add('Whose is it?');
  say(thread.id, 'Mine', reader);
  say(thread.id, 'Not mine', writer);
  await open(thread);
  await screen.findByText('Mine');
  expect(screen.getAllByRole('button', { name: 'Your comment' })).toHaveLength(1);
  await press('Actions');
  await screen.findByText('Copy link to share thread');
  expect(screen.queryByText('Edit thread')).toBeNull();
  await leave();

  await open(thread, 'writer@example.com');
  await press('Actions');
  await screen.findByText('Edit thread');
});

test('reactions are emojis, and no more than fit under a comment', async () => {
  const thread = add('Nice, isn’t it?');
  const reply = say(thread.id, 'Very nice', writer);
  const real = Object.values(shortNames).flat().slice(0, 60);
  for (const name of ['call_us_at_619_555_0142', ...real]) reply.reactions.set(`:${name}:`, new Set([writer]));
  await open(thread);
  await waitFor(() => expect(screen.getAllByRole('button', { name: /^React with/ })).toHaveLength(30));
  expect(screen.queryByRole('button', { name: 'React with an emoji, 1' })).toBeNull();
});

test('the reader’s own reaction lights up, and goes when it is taken back', async () => {
  const thread = add('Nice, isn’t it?');
  const reply = say(thread.id, 'Very nice', writer);
  reply.reactions.set(':+1:', new Set([writer]));
  await open(thread);
  const pill = (count: number, isOwn: boolean) =>
    waitFor(() => {
      const found = screen.getByRole('button', { name: `React with thumbs up, ${count}` });
      expect(found.props['aria-pressed']).toBe(isOwn);
      return found;
    });
  await fireEvent.press(await pill(1, false));
  await fireEvent.press(await pill(2, true));
  await pill(1, false);
  expect(reply.reactions.get(':+1:')).toEqual(new Set([writer]));
});

test.each([
  ['is no JSON', '{"type":', undefined],
  ['knows other elements', JSON.stringify([{ type: 'poll', children: [{ text: 'Yes or no' }] }]), 'Yes or no'],
  ['holds markup as text', paragraph('<script>alert(1)</script>'), '<script>alert(1)</script>'],
  [
    'shows a page of somebody else',
    JSON.stringify([{ type: 'video', url: 'https://sign-in.example/', children: [{ text: '' }] }]),
    'https://sign-in.example/',
  ],
  [
    'would tell another host who reads it',
    JSON.stringify([{ type: 'image', url: 'https://spy.example/a.png', children: [{ text: '' }] }]),
    'https://spy.example/a.png',
  ],
])('a thread whose content %s can be read', async (_what, content, text) => {
  const thread = add('Odd', content);
  await open(thread);
  await screen.findByText('Write a comment');
  if (text) await screen.findByText(text);
  expect(screen.UNSAFE_queryAllByType('WebView' as never)).toHaveLength(0);
  expect(screen.queryByRole('img', { name: 'Picture' })).toBeNull();
});

test('a deleted thread is left', async () => {
  const thread = add('Gone soon');
  await open(thread, 'writer@example.com');
  await press('Actions');
  await press('Remove thread');
  await press('Confirm');
  await says('community.delete_thread_success');
  expect(getCurrentRoute()?.name).toBe('ABOUT');
  expect(bookOf(backend.world).threads.has(thread.id)).toBe(false);
});

test('whoever goes back while a thread is being deleted loses no other screen', async () => {
  const thread = add('Gone sooner');
  await open(thread, 'writer@example.com');
  const params = { thread: { ...thread, read: true } as never };
  await act(async () =>
    resetTo([{ name: 'ABOUT' }, { name: 'COMMUNITY' }, { name: 'COMMUNITY_THREAD_DETAIL', params }]),
  );
  await press('Actions');
  await press('Remove thread');
  const late = backend.world.faults.add({ path: 'edit-topics/', method: 'DELETE', kind: 'hold' });
  await press('Confirm');
  await act(async () => navigationRef.goBack());
  await answered(late);
  await says('community.delete_thread_success');
  expect(getCurrentRoute()?.name).toBe('COMMUNITY');
});
