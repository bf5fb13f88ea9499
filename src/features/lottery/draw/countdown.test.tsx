/*
 * Runs the countdown hook on a fake clock that starts ten seconds before 05:00 UTC, and checks
 * both the seconds it tells and how often it calls back.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSecondsTo } from './countdown';

describe('the way to a draw', () => {
  const start = Date.UTC(2027, 0, 5, 4, 59, 50);
  const onDue = jest.fn();
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  beforeEach(() => {
    jest.useFakeTimers({ now: start });
    onDue.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  test('is told by the clock, also after an hour in which the phone slept', async () => {
    const { result } = await renderHook(() => useSecondsTo('2027-01-05T07:00:00Z', onDue));
    expect(result.current).toBe(7210);
    // Moves the clock without running timers, as sleep does: the next tick finds 3601 seconds
    // gone, and 7210 - 3601 = 3609 left.
    jest.setSystemTime(start + 3_600_000);
    await pass(1);
    expect(result.current).toBe(3609);
  });

  test('ends with a question that is repeated each minute, until there is another time', async () => {
    const hook = await renderHook(({ time }: { time?: string }) => useSecondsTo(time, onDue), {
      initialProps: { time: '2027-01-05T05:00:00Z' },
    });
    await pass(9);
    expect(onDue).toHaveBeenCalledTimes(0);
    await pass(1);
    expect(onDue).toHaveBeenCalledTimes(1);
    await pass(59);
    // 59 seconds after the first call the minute isn't over yet.
    expect([onDue.mock.calls.length, hook.result.current]).toEqual([1, -59]);
    // Now it is 120 seconds past due: calls came at 0, 60 and 120.
    await pass(61);
    expect(onDue).toHaveBeenCalledTimes(3);
    // The new time is a day ahead, so five minutes bring no call.
    await hook.rerender({ time: '2027-01-06T05:00:00Z' });
    await pass(300);
    expect(onDue).toHaveBeenCalledTimes(3);
  });
});
