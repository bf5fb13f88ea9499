/*
 * Checks with a faked clock that useToday brings its caller into the new day, month and year by
 * itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import { reportPeriods } from '../periods';
import { useToday } from './useToday';

afterEach(() => jest.useRealTimers());

test('an application that is left open overnight goes on to the next day', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 59, 30) });
  const { result } = await renderHook(() => reportPeriods(useToday())[0]?.from_date);
  expect(result.current).toBe('2026-12-01');
  // From 23:59:30, one minute leads to 00:00:30, and the hook's timer fires once on the way.
  await act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe('2027-01-01');
});
