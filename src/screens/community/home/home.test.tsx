/*
 * Plays visits to the community's start page and its list of drafts against a backend for tests,
 * with real navigation and the real store. Faults are laid before the step that shall meet them,
 * and each spoils one request, so the next try goes through. Checks look at the screen, the store
 * and the backend's own data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { bookOf } from '../../../../backend/areas/community/book';
import { backendForTests } from '../../../../backend/forTests';
import { toast } from '../../../api/forTests';
import { getCurrentRoute, navigate, resetTo } from '../../../navigation';
import { leave, press, visit } from '../../../navigation/forTests';
import { store } from '../../../store';

const backend = backendForTests();
const writer = 'writer@example.com';
const home = { name: 'COMMUNITY' } as const;

afterEach(leave);

test('without categories there are the reader’s own lists and another try; an answer that is no list is not kept', async () => {
  // Status 200 with a body of the wrong shape: the request itself succeeds, so only a check of the
  // content can keep it out of the store.
  backend.world.faults.add({ path: 'forum/categories', kind: 'refuse', status: 200, body: { oops: null } });
  await visit(writer, home);
  await screen.findByText('All threads');
  expect(store.getState().community.categories).toEqual([]);
  await press('Try again');
  await screen.findByText('Savings goals');
  // Leaves the page, so that the next visit mounts it anew while the store keeps the categories.
  await act(async () => resetTo([{ name: 'ABOUT' }]));

  // Those of the last visit are there at once, whatever becomes of the new ones.
  backend.world.faults.add({ path: 'forum/categories', kind: 'drop' });
  await visit(writer, home);
  await screen.findByText('Savings goals');
});

test('a category hides what is in it, and shows it again', async () => {
  await visit(writer, home);
  await press('Saving and earning');
  expect(screen.queryByText('Savings goals')).toBeNull();
  // Stands in another section, which must stay open.
  expect(screen.getByText('First steps')).toBeTruthy();
  await press('Saving and earning');
  await screen.findByText('Savings goals');
});

test('a draft asks what to do with it: refused, it stays, and then it goes with its count', async () => {
  const title = 'Is it worth it to wait for a better rate?';
  await visit(writer, home);
  await act(async () =>
    navigate('COMMUNITY_THREAD_LIST', {
      title: 'community.draft_threads',
      desc: '',
      url: 'community-api/forum/edit-topics/?status=preview',
    }),
  );
  // Runs twice, first refused and then accepted. That the title can be pressed again the second
  // time shows that the refused draft stayed in the list.
  const remove = async () => {
    await fireEvent.press(await screen.findByText(title));
    // A press on a draft opens the sheet and leads to no other page.
    expect(getCurrentRoute()?.name).toBe('COMMUNITY_THREAD_LIST');
    await press('Remove thread');
    await press('Confirm');
  };
  backend.world.faults.add({ path: 'edit-topics/', method: 'DELETE', kind: 'refuse', body: { detail: 'Not now.' } });
  await remove();
  await waitFor(() => expect(toast()?.message).toBe('Not now.'));
  await remove();
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  expect([...bookOf(backend.world).threads.values()].some((thread) => thread.title === title)).toBe(false);
  // Waited for on its own, because the counts may change later than the list.
  await waitFor(() => expect(store.getState().community.summaryCount).toEqual({ save_count: 1, draft_count: 1 }));
});
