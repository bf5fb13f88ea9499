/*
 * Runs `useRounds` on fake timers, which move `Date.now()` along with the interval, and counts the
 * calls of `ask`. One test follows a countdown past its end into the next round, the other sends
 * the application to the background and back.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import type { OrderPool } from '../../../api';
import { useRounds } from './useRounds';

const ask = jest.fn(async () => undefined);
/**
 * The end is taken from the faked clock at the moment of the call, so a pool must be made when the
 * countdown should begin.
 */
const ending = (seconds: number, round = 1): OrderPool => ({
  summary: [],
  detail: [],
  pick_data: { round, end: new Date(Date.now() + seconds * 1000).toISOString() },
});
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
/**
 * Gives the calls since the last look and starts again from zero.
 */
const asked = () => {
  const count = ask.mock.calls.length;
  ask.mockClear();
  return count;
};

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2027-03-05T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

test('a round counts down, and the next one is asked for until it is there', async () => {
  const { result, rerender, unmount } = await renderHook(({ pool }: { pool: OrderPool }) => useRounds(pool, ask), {
    initialProps: { pool: ending(62) },
  });
  // The first tick comes after a second; until then there is no text.
  expect(result.current).toBeUndefined();
  await pass(1);
  expect(result.current).toBe('1m:1s');
  await pass(60);
  expect([result.current, asked()]).toEqual(['0m:1s', 0]);
  await pass(1);
  expect([result.current, asked()]).toEqual(['0m:0s', 1]);
  // The server still tells of the old round.
  await pass(10);
  // The first question came at 62 seconds. With a patience of 5 seconds the next ones follow at 67
  // and 72.
  expect(asked()).toBe(2);

  await rerender({ pool: ending(30, 2) });
  await pass(20);
  expect([result.current, asked()]).toEqual(['0m:10s', 0]);
  await unmount();
  await pass(60);
  expect(asked()).toBe(0);
});

test('nothing runs in the background', async () => {
  let turnTo: (state: AppStateStatus) => void = () => undefined;
  // The listener is caught instead of registered, so that the test itself can say which state the
  // application is in.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    turnTo = listener;
    return { remove: () => undefined } as ReturnType<typeof AppState.addEventListener>;
  });
  // Made outside the hook's callback: made inside, each render would move the end forward and
  // start the interval anew.
  const pool = ending(5);
  await renderHook(() => useRounds(pool, ask));
  await act(async () => turnTo('background'));
  await pass(60);
  expect(asked()).toBe(0);
  await act(async () => turnTo('active'));
  // The round ended long ago, so after the return the hook waits out its 5 seconds before it asks,
  // once.
  await pass(5);
  expect(asked()).toBe(1);
});
