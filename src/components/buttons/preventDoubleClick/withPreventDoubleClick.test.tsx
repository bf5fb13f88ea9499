import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { withPreventDoubleClick } from '.';

const Button = withPreventDoubleClick(Text);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['two quick taps', [0, 100], 1],
  ['a burst that goes on longer than the wait', [0, 200, 400, 600, 800, 1000], 1],
  ['taps apart from each other', [0, 350, 700], 3],
])('%s', async (_case, times, calls) => {
  const onPress = jest.fn();
  await render(<Button onPress={onPress}>Remind</Button>);
  let now = 0;
  for (const time of times) {
    jest.advanceTimersByTime(time - now);
    now = time;
    await fireEvent.press(screen.getByText('Remind'));
  }
  expect(onPress).toHaveBeenCalledTimes(calls);
  expect(onPress).toHaveBeenLastCalledWith();
});
