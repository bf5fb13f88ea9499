/** A closed or open curve as a scene stores it: points, and their handles relative to them. */
export type Curve = { i: number[][]; o: number[][]; v: number[][]; c: boolean };

type Point = [number, number];

const round = (value: number) => Math.round(value * 100) / 100;

/** An elliptic arc as Bézier pieces: [first handle, second handle, end] for each. */
function arc([x1, y1]: Point, radii: Point, turn: number, large: boolean, sweep: boolean, [x2, y2]: Point) {
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const [dx, dy] = [(x1 - x2) / 2, (y1 - y2) / 2];
  const [px, py] = [cos * dx + sin * dy, cos * dy - sin * dx];
  // Radii too short to span both ends grow together until they just reach: from 0,0 to 10,0 with
  // radii of 3, both become 5.
  const scale = Math.max(1, Math.hypot(px / radii[0], py / radii[1]));
  const [rx, ry] = [radii[0] * scale, radii[1] * scale];
  const spread = (rx * py) ** 2 + (ry * px) ** 2;
  // Two centres fit the same ends and radii, and the flags pick one by sign. Rounding can push the
  // root's operand just below zero, which the inner maximum keeps from becoming NaN.
  const factor = Math.sqrt(Math.max(0, (rx * ry) ** 2 / spread - 1)) * (large === sweep ? -1 : 1);
  const [mx, my] = [(factor * rx * py) / ry, (-factor * ry * px) / rx];
  const [cx, cy] = [cos * mx - sin * my + (x1 + x2) / 2, sin * mx + cos * my + (y1 + y2) / 2];
  const start = Math.atan2((py - my) / ry, (px - mx) / rx);
  // The raw difference may run the wrong way round, so a full turn is added or taken until its
  // sign agrees with the sweep.
  let length = Math.atan2((-py - my) / ry, (-px - mx) / rx) - start;
  if (sweep && length < 0) length += 2 * Math.PI;
  if (!sweep && length > 0) length -= 2 * Math.PI;
  // No piece spans much more than a quarter turn. The small subtraction stops a half turn that
  // rounds slightly high from becoming three pieces.
  const count = Math.ceil(Math.abs(length) / (Math.PI / 2) - 1e-6);
  const step = length / count;
  // Handle length on the unit circle, about 0.552 for a quarter turn. It is negative for a
  // negative step, which turns the handles round as well.
  const reach = (4 / 3) * Math.tan(step / 4);
  const at = (x: number, y: number): Point => [cx + cos * rx * x - sin * ry * y, cy + sin * rx * x + cos * ry * y];
  return Array.from({ length: count }, (_, index) => {
    const [a, b] = [start + index * step, start + (index + 1) * step];
    return [
      at(Math.cos(a) - reach * Math.sin(a), Math.sin(a) + reach * Math.cos(a)),
      at(Math.cos(b) + reach * Math.sin(b), Math.sin(b) - reach * Math.cos(b)),
      at(Math.cos(b), Math.sin(b)),
    ] as [Point, Point, Point];
  });
}

/** The curves of an SVG path ("M0 0h10v10z"). */
export function curves(path: string): Curve[] {
  const found: Curve[] = [];
  let at: Point = [0, 0];
  let handle: Point = at;
  let before = '';

  const open = (point: Point) => found.push({ v: [point], i: [[0, 0]], o: [[0, 0]], c: false });
  const bend = (first: Point, second: Point, end: Point) => {
    const curve = found.at(-1)!;
    curve.o[curve.v.length - 1] = [first[0] - at[0], first[1] - at[1]];
    curve.v.push(end);
    curve.i.push([second[0] - end[0], second[1] - end[1]]);
    curve.o.push([0, 0]);
    handle = second;
    at = end;
  };
  const close = () => {
    const curve = found.at(-1)!;
    const [first, last] = [curve.v[0]!, curve.v.at(-1)!];
    // An end this close to the start is the same point, so it is dropped and its incoming handle
    // passes to the first one.
    if (curve.v.length > 1 && Math.hypot(first[0]! - last[0]!, first[1]! - last[1]!) < 0.005) {
      curve.i[0] = curve.i.pop()!;
      curve.v.pop();
      curve.o.pop();
    }
    curve.c = true;
    at = [first[0]!, first[1]!];
  };

  const sizes: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, A: 7, Z: 0 };
  for (const [, letter = '', rest = ''] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    const kind = letter.toUpperCase();
    // Numbers may touch, as in "1.9.7" for 1.9 and .7, but arc flags need a separator, since "01"
    // reads as one number.
    const numbers = [...rest.matchAll(/-?(?:\d+\.?\d*|\.\d+)/g)].map(Number);
    const size = sizes[kind];
    if (size === undefined || numbers.length % (size || 1)) throw new Error(`Not a path: ${letter}${rest}`);
    for (let index = 0; index < Math.max(numbers.length, 1); index += size || 1) {
      // Read again for every set, because each bend moves the current point: "h10 10" from 0 ends
      // at 20.
      const [x0, y0] = letter === kind ? [0, 0] : at;
      const n = (place: number) => numbers[index + place]!;
      const point = (place: number): Point => [n(place) + x0, n(place + 1) + y0];
      if (kind === 'Z') close();
      else if (kind === 'M' && index === 0) {
        at = point(0);
        open(at);
      } else if (kind === 'M' || kind === 'L') bend(at, point(0), point(0));
      else if (kind === 'H') bend(at, [n(0) + x0, at[1]], [n(0) + x0, at[1]]);
      else if (kind === 'V') bend(at, [at[0], n(0) + y0], [at[0], n(0) + y0]);
      else if (kind === 'C') bend(point(0), point(2), point(4));
      else if (kind === 'S') {
        // Only a preceding C or S leaves a handle to mirror; after anything else the first handle
        // falls on the current point.
        const mirrored: Point = /[CS]/.test(before) ? [2 * at[0] - handle[0], 2 * at[1] - handle[1]] : at;
        bend(mirrored, point(0), point(2));
      } else if (kind === 'Q') {
        const [middle, end] = [point(0), point(2)];
        // A cubic matches a quadratic curve when each handle lies two thirds of the way from its
        // end to the middle point.
        const near = (from: Point): Point => [
          from[0] + (2 / 3) * (middle[0] - from[0]),
          from[1] + (2 / 3) * (middle[1] - from[1]),
        ];
        bend(near(at), near(end), end);
      } else if (kind === 'A') {
        // Only the end point is shifted for a relative arc; radii, angle and flags are taken as
        // they stand.
        for (const piece of arc(at, [n(0), n(1)], n(2), n(3) === 1, n(4) === 1, point(5))) bend(...piece);
      }
      before = kind;
    }
  }
  // Rounding waits until here so that long runs of relative steps don't add up rounding errors.
  const tidy = (points: number[][]) => points.map((point) => point.map(round));
  return found.map(({ i, o, v, c }) => ({ i: tidy(i), o: tidy(o), v: tidy(v), c }));
}
