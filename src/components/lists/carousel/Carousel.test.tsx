import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { Carousel } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a finger that passes a page tells only the one where it comes to rest', async () => {
  const rested = jest.fn();
  await render(
    <Carousel onChange={rested} items={['One', 'Two', 'Three'].map((name) => <Text key={name}>{name}</Text>)} />,
  );
  const pager = screen.UNSAFE_getByType(ScrollView);
  await act(async () => pager.props.onContentSizeChange(900, 100));
  const move = (x: number) => fireEvent(pager, 'scroll', { nativeEvent: { contentOffset: { x, y: 0 } } });
  const wait = (time: number) => act(async () => void (await jest.advanceTimersByTimeAsync(time)));
  for (const x of [120, 310, 480, 598]) {
    await move(x);
    await wait(50);
  }
  expect(rested).not.toHaveBeenCalled();
  await wait(200);
  expect(rested.mock.calls).toEqual([[2]]);
  // A page that springs back is no news.
  await move(560);
  await wait(200);
  expect(rested).toHaveBeenCalledTimes(1);
});
