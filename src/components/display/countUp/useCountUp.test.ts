/*
 * Runs the hook on fake time and changes its value in the middle of a count, because what matters
 * is which start and which begin the next count takes over.
 */
import { act, renderHook } from '@testing-library/react-native';
import { TIME_INTERVAL, useCountUp } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('a balance is counted to in its time, though it grows by a hair meanwhile and ever after', async () => {
  const { result, rerender } = await renderHook(({ value }: { value: number }) => useCountUp(value, 2), {
    initialProps: { value: 0 },
  });
  await rerender({ value: 1001.7 });
  await pass(TIME_INTERVAL / 2);
  expect(result.current).toBeGreaterThan(400);
  expect(result.current).toBeLessThan(600);
  // The target moves by 0.01, less than a thousandth of the value, so the first begin still counts
  // and the end stays at 3000 ms.
  await rerender({ value: 1001.71 });
  // One more pace of 40 ms lets the last step run, as the interval started anew with the rerender.
  await pass(TIME_INTERVAL / 2 + 40);
  expect(result.current).toBe(1001.71);
  for (const value of [1001.73, 1001.75, 1001.77]) {
    await rerender({ value });
    // Just before the last step.
    await pass(TIME_INTERVAL - 10);
    expect(result.current).toBeGreaterThan(value - 0.03);
  }
});

test('what is spent on the way is never counted to first', async () => {
  const { result, rerender } = await renderHook(({ value }: { value: number }) => useCountUp(value, 2), {
    initialProps: { value: 100 },
  });
  await rerender({ value: 500 });
  await pass(TIME_INTERVAL / 2);
  const between = result.current;
  await rerender({ value: 200 });
  await pass(100);
  // 200 is too far from 500 to continue that way, so the count turns round at the number shown,
  // about 300.
  expect(result.current).toBeLessThanOrEqual(between);
  await pass(TIME_INTERVAL);
  expect(result.current).toBe(200);
});
