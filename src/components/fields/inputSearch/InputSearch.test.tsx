import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { InputSearch } from '.';

const wait = (time: number) => act(async () => void (await jest.advanceTimersByTimeAsync(time)));
const isSearching = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a query is reported once the typing rests', async () => {
  const search = jest.fn();
  await render(<InputSearch onTextSearch={search} />);
  expect(search.mock.calls).toEqual([[undefined]]);
  const box = screen.getByLabelText('Search');
  await fireEvent.changeText(box, 'b');
  await wait(900);
  await fireEvent.changeText(box, 'bt');
  await wait(900);
  expect(search).toHaveBeenCalledTimes(1);
  await wait(200);
  expect(search.mock.calls).toEqual([[undefined], ['bt']]);
});

test.each([
  ['a search that fails', ['b']],
  ['a letter that is taken back at once', ['b', '']],
])('%s leaves no spinner behind', async (_case, texts) => {
  await render(<InputSearch searchText="" onTextSearch={() => Promise.reject(new Error('no network'))} />);
  for (const text of texts) await fireEvent.changeText(screen.getByLabelText('Search'), text);
  expect(isSearching()).toBe(true);
  await wait(1100);
  expect(isSearching()).toBe(false);
});

test('a box that has gone asks nothing more', async () => {
  const search = jest.fn();
  const { unmount } = await render(<InputSearch onTextSearch={search} />);
  await fireEvent.changeText(screen.getByLabelText('Search'), 'b');
  await unmount();
  await wait(2000);
  expect(search).toHaveBeenCalledTimes(1);
});
