import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text, View } from 'react-native';
import { lateView } from '.';

test('a piece whose script can’t be had is asked for again, and drawn once the line is back', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue(() => <Text>A chart</Text>);
  const Piece = lateView(load);
  await render(
    <View>
      <Suspense fallback={<Text>Loading</Text>}>
        <Piece />
      </Suspense>
    </View>,
  );
  screen.getByText('Loading');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  screen.getByText('Loading');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  screen.getByText('A chart');
  expect(load).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
