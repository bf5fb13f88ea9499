/*
 * Compares the axis ticks and the percentage shares with literal results, so any change in the
 * rounding shows up here.
 */
import { scaleOf, sharesOf } from './scale';

test.each([
  ['amounts', [120, 4800, 3100], [6000, 4000, 2000, 0]],
  ['a month with a loss', [300, -120], [400, 200, 0, -200]],
  ['small interest', [0.07, 0.02], [0.08, 0.06, 0.04, 0.02, 0]],
  ['nothing yet', [], [1, 0.75, 0.5, 0.25, 0]],
  ['values that are missing or unreadable', [Number.NaN, undefined as unknown as number, 10], [10, 7.5, 5, 2.5, 0]],
])('an axis for %s has round steps, zero and room for all', (_case, values, ticks) => {
  expect(scaleOf([{ values }]).ticks).toEqual(ticks);
});

// For 1, 1, 1 each share is cut to 333 tenths; the one left over goes to the first, because equal
// rests keep their order.
test.each([
  [
    [1, 1, 1],
    [33.4, 33.3, 33.3],
  ],
  [
    [0, 0],
    [0, 0],
  ],
  [
    [5, -5],
    [100, 0],
  ],
])('the shares of %j make a whole', (values, shares) => {
  expect(sharesOf(values)).toEqual(shares);
});
