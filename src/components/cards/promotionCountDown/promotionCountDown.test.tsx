/*
 * Checks the countdown on two levels: `endOf` alone with a fixed `now`, then the drawn component
 * under a fake clock. The table changes one default cycle case by case. The second group reads the
 * timer's spoken label, so it covers the hook, the units and the texts together.
 */
import { act, render, screen } from '@testing-library/react-native';
import { PromotionCountDown } from '.';
import { endOf, type Period } from './period';

const at = (text: string) => Date.parse(text);
const cycle: Period = { startDate: '2020-07-30', addTime: 4, durationInterval: 14, hideWhenEnd: false };

test.each<[string, Partial<Period>, string, string | undefined]>([
  ['the first end lies a whole period after the start', {}, '2020-07-20T00:00:00Z', '2020-08-13T04:00:00.000Z'],
  ['an end that has come leads to the next one', {}, '2020-08-13T04:00:00Z', '2020-08-27T04:00:00.000Z'],
  [
    'a date without a zone is UTC',
    { startDate: '2024-03-01 10:00:00', addTime: 0, durationInterval: 1 },
    '2024-03-01T12:00:00Z',
    '2024-03-02T10:00:00.000Z',
  ],
  ['a promotion that ends once stays over', { hideWhenEnd: true }, '2020-08-14T00:00:00Z', undefined],
  ['a period without length never ends', { durationInterval: 0 }, '2024-01-01T00:00:00Z', undefined],
  ['an unreadable start', { startDate: 'soon' }, '2024-01-01T00:00:00Z', undefined],
])('%s', (_case, change, now, end) => {
  const found = endOf({ ...cycle, ...change }, at(now));
  // `found &&` lets `undefined` through, since `toISOString` would throw on an invalid date.
  expect(found && new Date(found).toISOString()).toBe(end);
});

describe('while it runs', () => {
  // Two seconds before the end of `promotion`, which falls on 3 March at 00:00 UTC.
  beforeEach(() => jest.useFakeTimers({ now: at('2024-03-02T23:59:58Z') }));
  afterEach(() => jest.useRealTimers());
  const promotion = { startDate: '2024-03-01', addTime: 0, durationInterval: 2 };
  // Advances inside `act`, so the state set by each tick is drawn before the next check.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const timer = () => screen.queryByRole('timer')?.props['aria-label'];

  test('it tells of its end once and goes; the promotion that follows is shown', async () => {
    const onComplete = jest.fn();
    await render(<PromotionCountDown {...promotion} hideWhenEnd onComplete={onComplete} />);
    expect(timer()).toBe('0 Days, 0 Hours, 0 Minutes, 2 Seconds');
    await pass(5);
    // The third tick finds the end passed; the two after it must not report it again.
    expect(onComplete).toHaveBeenCalledTimes(1);
    expect(timer()).toBeUndefined();
    // Starting a day later, the period ends on 4 March at 00:00, which is 23:59:57 away.
    await screen.rerender(<PromotionCountDown {...promotion} startDate="2024-03-02" hideWhenEnd />);
    expect(timer()).toMatch('0 Days, 23 Hours');
  });

  test('a cycle shows zeros for a second and goes on to its next end', async () => {
    await render(<PromotionCountDown {...promotion} />);
    // The third tick is one second past the end; the fourth already counts towards 5 March.
    await pass(3);
    expect(timer()).toBe('0 Days, 0 Hours, 0 Minutes, 0 Seconds');
    await pass(1);
    expect(timer()).toBe('1 Days, 23 Hours, 59 Minutes, 58 Seconds');
  });
});
