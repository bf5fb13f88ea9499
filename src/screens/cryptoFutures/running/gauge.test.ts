/*
 * Checks how a percentage is spread over the ten bars of each side, how their colours run from the
 * coin outwards, and where the recheck begins.
 */
import { barsOf, recheckFrom } from './gauge';

/**
 * Gives full bars and loose tenths, left side first: 34.7 is three full bars and four tenths on
 * the right.
 */
const lit = (percent: number) =>
  (['future_down', 'future_up'] as const).map((side) => {
    const bars = barsOf(side, percent);
    return [bars.filter(({ color, lit }) => color === lit).length, bars.reduce((sum, { slices }) => sum + slices, 0)];
  });

test.each([
  [
    0,
    [
      [0, 0],
      [0, 0],
    ],
  ],
  [
    34.7,
    [
      [0, 0],
      [3, 4],
    ],
  ],
  // Ten percent are not 9.99.
  [
    34,
    [
      [0, 0],
      [3, 4],
    ],
  ],
  [
    -100,
    [
      [10, 0],
      [0, 0],
    ],
  ],
  [
    -7.5,
    [
      [0, 7],
      [0, 0],
    ],
  ],
  [
    130,
    [
      [0, 0],
      [10, 0],
    ],
  ],
])('%s percent light the bars', (percent, bars) => {
  expect(lit(percent)).toEqual(bars);
});

test('the bars grow stronger from the coin outwards', () => {
  // The first bar is already mixed at weight 0.9: its green is 160 * 0.9 + 117 * 0.1 = 155.7, so
  // 156.
  const colors = barsOf('future_up', 100).map(({ color }) => color);
  expect([colors[0], colors[9]]).toEqual(['rgb(54,156,124)', 'rgb(22,117,87)']);
  expect(barsOf('future_down', -100)[0]?.color).toBe('rgb(228,92,3)');
});

test('a loss is looked at before its limit, a gain at it', () => {
  // A gap rate of 0.001 takes 0.001 * 10000 = 10 off the 100.
  expect([recheckFrom('-', 0.001), recheckFrom('+', 0.001), recheckFrom('-')]).toEqual([90, 100, 100]);
});
