/*
 * Checks where written values end up in a chart 200 high: two layouts by exact place, crowded ones
 * by the distances that must hold, and then the sideways shift at the edges.
 */
import { inside, shiftsOf } from './values';

const height = 200;
/**
 * A shift counts from 16 above the point, the same number as `above` in values.ts: 40 with no
 * shift gives 24.
 */
const placesOf = (points: number[]) => shiftsOf(points, height).map((shift, at) => (points[at] ?? 0) - 16 + shift);

test.each([
  ['far from each other', [40, 90, 150], [24, 74, 134]],
  ['three that are close: above them, in their order', [100, 115, 130], [64, 76, 88]],
])('values stand above their points: %s', (_case, points, places) => {
  expect(placesOf(points)).toEqual(places);
});

test.each([
  ['at the ceiling', [18, 22, 30]],
  ['at the floor', [199, 199, 199]],
  ['the same twice, and one below', [80, 80, 98]],
  ['crossing', [120, 104, 111]],
])('no value covers another one or a point: %s', (_case, points) => {
  const places = placesOf(points);
  for (const [at, place] of places.entries()) {
    expect(place).toBeGreaterThanOrEqual(0);
    // Half a line of 12 has to fit below the middle.
    expect(place).toBeLessThanOrEqual(height - 6);
    for (const y of points) expect(Math.abs(place - y)).toBeGreaterThanOrEqual(12);
    for (const [other, next] of places.entries()) {
      if (other === at) continue;
      expect(Math.abs(place - next)).toBeGreaterThanOrEqual(12);
      // The higher point has the higher value.
      if ((points[at] ?? 0) < (points[other] ?? 0)) expect(place).toBeLessThan(next);
    }
  }
});

test('a value at the edge is whole', () => {
  // Centred at 10, a text 36 wide would begin at -8, so it moves by 8.
  expect([inside(10, 36, 240), inside(120, 36, 240), inside(230, 36, 240)]).toEqual([8, 0, -8]);
});
