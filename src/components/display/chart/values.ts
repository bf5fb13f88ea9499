/** The room of a point, and the height of a written value. */
const point = 12;
const line = 12;
/** From a point up to the middle of its value. */
const above = 16;

type Room = [from: number, to: number];

/** One value after the other takes its place, or the next free one in the given direction. */
function placesTowards(points: number[], direction: 'up' | 'down', height: number): number[] | undefined {
  const taken: Room[] = points.map((y) => [y - point / 2, y + point / 2]);
  const isFree = (middle: number) => taken.every(([from, to]) => middle + line / 2 <= from || middle - line / 2 >= to);
  const isUp = direction === 'up';
  const places = new Map<number, number>();
  const fromTop = points.map((y, at) => ({ y, at })).sort((one, other) => one.y - other.y);
  for (const { y, at } of isUp ? fromTop.reverse() : fromTop) {
    const own = y - above;
    const next = taken
      .map(([from, to]) => (isUp ? from - line / 2 : to + line / 2))
      .filter((middle) => (isUp ? middle < own : middle > own))
      .sort((one, other) => (isUp ? other - one : one - other));
    const place = [own, ...next].find(isFree) ?? own;
    if (place < 0 || place > height - line / 2) return undefined;
    taken.push([place - line / 2, place + line / 2]);
    places.set(at, place);
  }
  return points.map((_, at) => places.get(at) ?? 0);
}

/**
 * How far the values of one moment move down (or up, below 0) from their places above their points, so that none covers
 * another one or a point. Those that stand close keep their order. `points` are measured from the top.
 */
export function shiftsOf(points: number[], height: number): number[] {
  const places = placesTowards(points, 'up', height) ?? placesTowards(points, 'down', height);
  return points.map((y, at) => (places?.[at] ?? y - above) - (y - above));
}

/** A text that is centred at `x` stays between the edges. */
export function inside(x: number, textWidth: number, width: number): number {
  const half = Math.min(textWidth, width) / 2;
  return Math.min(Math.max(x, half), width - half) - x;
}
