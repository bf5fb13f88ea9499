/*
 * Runs the paged list and its tabs against a test backend and counts the rows held. Requests for
 * the gallery are noted on their way through the backend's fault check, so a test can prove which
 * were sent. Notes and faults are cleared before each test, because all tests share them.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList } from 'react-native';
import { backendForTests } from '../../../../backend/forTests';
import { fetchTool } from '../../../api/fetchTool';
import { toast } from '../../../api/forTests';
import { Text } from '../../../components/display/text';
import { storeReady } from '../../../store';
import { HistoryList, type HistoryListHandle, HistoryListTabView } from '.';

const backend = backendForTests();
const asked: string[] = [];

beforeAll(async () => {
  await storeReady;
  // Bound to its object, since the wrapper below calls it as a plain function. The wrapper notes
  // the path and passes the call on, so queued faults still work.
  const take = backend.world.faults.take.bind(backend.world.faults);
  backend.world.faults.take = (method, path) => {
    if (path.includes('gallery')) asked.push(path);
    return take(method, path);
  };
});
beforeEach(() => {
  asked.length = 0;
  backend.world.faults.clear();
});

const Row = ({ item }: { item: { id: number; status: string } }) => (
  <Text originalValue={`${item.status} ${item.id}`} />
);
/**
 * Counts the rows handed to the list, not those drawn. An empty list is drawn without a FlatList
 * and counts as 0.
 */
const rows = () => screen.UNSAFE_queryAllByType(FlatList)[0]?.props.data.length ?? 0;
const settled = (count: number) => waitFor(() => expect(rows()).toBe(count));

/** A swipe to the very end. */
async function reachEnd() {
  const list = screen.UNSAFE_getByType(FlatList);
  // A new fling clears the mark that a page was already asked for.
  await fireEvent(list, 'momentumScrollBegin', {});
  // 5000 - 4400 - 600 leaves 0, which is less than half the height of 600, so the end counts as
  // near.
  await fireEvent.scroll(list, {
    nativeEvent: { contentOffset: { y: 4400 }, contentSize: { height: 5000 }, layoutMeasurement: { height: 600 } },
  });
}

test('all rows are there after a page failed, each page asked for once a swipe', async () => {
  await render(<HistoryList url="gallery-api/records?count=45" ItemComponent={Row} />);
  await settled(20);
  backend.world.faults.add({ path: 'gallery', kind: 'drop' });
  await reachEnd();
  await fireEvent.press(await screen.findByText('Try again'));
  await settled(40);
  await reachEnd();
  await settled(45);
  await reachEnd();
  // Had the swipe asked for more, that would have come before this.
  await act(() => fetchTool.get('gallery-api/records?last'));
  // The first four requests are page 1, page 2 dropped, page 2 again and page 3. With all 45 rows
  // held, the last swipe adds none.
  expect(asked.slice(4)).toEqual([expect.stringContaining('last')]);
});

test('a filter replaces the rows, one that fails keeps them, a refresh forgets it', async () => {
  const list = createRef<HistoryListHandle>();
  await render(<HistoryList ref={list} url="gallery-api/records?count=45" ItemComponent={Row} />);
  await settled(20);
  // Without an address the filter goes to the list's own, with the status added to its parameters.
  await act(() => list.current!.onFilter(undefined, { status: 'pending' }));
  await settled(15);
  expect(screen.getAllByText(/^pending/).length).toBeGreaterThan(5);

  backend.world.faults.add({ path: 'gallery', kind: 'refuse', status: 500 });
  await act(() => list.current!.onFilter(undefined, { status: 'matched' }));
  expect(rows()).toBe(15);
  expect(screen.getByText('We couldn’t refresh this list.')).toBeTruthy();
  expect(toast()).toMatchObject({ message: 'common.error', no_send_report: true });
  // A refresh loads without the filter, so the count goes back from 15 to a full first page of 20.
  await act(() => list.current!.onRefresh());
  await settled(20);
});

test('money of the demo is gone at once when the list turns to the real one', async () => {
  const { rerender } = await render(<HistoryList url="gallery-api/records" isTrial ItemComponent={Row} />);
  await settled(20);
  // The real list's first request fails, so rows still seen after the switch could only be the
  // demo's.
  backend.world.faults.add({ path: 'gallery', kind: 'drop' });
  await rerender(<HistoryList url="gallery-api/records" isTrial={false} ItemComponent={Row} />);
  // Read without waiting: the trial flag is part of the key that the rows are held under, so a
  // change drops them at once.
  expect(rows()).toBe(0);
  await fireEvent.press(await screen.findByText('Try again'));
  await settled(20);
});

test('a list without records says so', async () => {
  await render(<HistoryList url="gallery-api/records?count=0" ItemComponent={Row} />);
  expect(await screen.findByText('No records')).toBeTruthy();
});

test('a tab opens each time that it is asked for', async () => {
  const tabs = ['Open', 'Done'].map((key) => ({ key, title: key }));
  const list = () => (
    <NavigationRouteContext value={{ key: 'shorts', name: 'SHORTS', params: { activeTab: 'Done' } }}>
      <HistoryListTabView initialRoutes={tabs} activeKey="Done" renderScene={() => null} />
    </NavigationRouteContext>
  );
  const done = () => screen.getByRole('tab', { name: 'Done' });
  await render(list());
  await fireEvent.press(screen.getByRole('tab', { name: 'Open' }));
  expect(done()).not.toBeSelected();
  // The key is still "Done", but this render builds a new params object, and that alone makes the
  // tab view move back.
  await screen.rerender(list());
  expect(done()).toBeSelected();
});
