import { curves } from './path';

/** The pencil of the animated drawings: short words for the Lottie format. Lists run from the back to the front. */

type Value = number | number[];
/** Frame, value there, and how to travel on from it. */
export type Key<V = Value> = [frame: number, value: V, ease?: Ease];
export type Moving<V = Value> = V | { keys: Key<V>[] };
type Ease = readonly [x1: number, y1: number, x2: number, y2: number];

export const linear: Ease = [0, 0, 1, 1];
/** Leaves and arrives gently. */
const soft: Ease = [0.4, 0, 0.4, 1];
/** Arrives gently. */
export const arriving: Ease = [0.16, 0.8, 0.35, 1];
/** Leaves gently. */
export const leaving: Ease = [0.6, 0, 0.85, 0.3];
/** Goes a little too far and comes back. */
export const lively: Ease = [0.3, 1.6, 0.5, 1];

export const move = <V extends Value>(...keys: Key<V>[]): { keys: Key<V>[] } => ({ keys });

const short = (value: number) => Math.round(value * 1000) / 1000;
const isMoving = (value: unknown): value is { keys: Key<never>[] } =>
  typeof value === 'object' && value !== null && 'keys' in value && !Array.isArray(value);

/** A property of the format, still or moving. */
function property(value: Moving | undefined, rest: Value = 0): unknown {
  if (!isMoving(value)) {
    const still = (value ?? rest) as Value;
    return { a: 0, k: Array.isArray(still) ? still.map(short) : short(still) };
  }
  const k = (value.keys as Key[]).map(([t, at, [x1, y1, x2, y2] = soft], index, { length }) => ({
    t: short(t),
    s: [at].flat().map(short),
    ...(index < length - 1 && { o: { x: x1, y: y1 }, i: { x: x2, y: y2 } }),
  }));
  return { a: 1, k };
}

type Part = { ty: string; [field: string]: unknown };

export const rect = (x: number, y: number, w: number, h: number, r: Moving<number> = 0): Part => ({
  ty: 'rc',
  p: property([x + w / 2, y + h / 2]),
  s: property([w, h]),
  r: property(r),
});
/** A bar with round ends around 0, 0 that changes its height. */
export const column = (width: number, height: { keys: Key<number>[] }): Part => ({
  ty: 'rc',
  p: property([0, 0]),
  s: property({ keys: height.keys.map(([t, tall, ease]): Key => [t, [width, tall], ease]) }),
  r: property(width / 2),
});
export const oval = (x: number, y: number, rx: number, ry = rx): Part => ({
  ty: 'el',
  p: property([x, y]),
  s: property([rx * 2, ry * 2]),
});
/** The curves of an SVG path. */
export const path = (d: string): Part[] => curves(d).map((k) => ({ ty: 'sh', ks: { a: 0, k } }));
/** "#RRGGBB" or "#RRGGBBAA" as fractions. */
const fractions = (color: string) =>
  [1, 3, 5, 7].map((at) => (at < color.length ? short(Number.parseInt(color.slice(at, at + 2), 16) / 255) : 1));

export const fill = (color: string, opacity: Moving<number> = 100): Part => {
  const [r, g, b, a = 1] = fractions(color);
  return {
    ty: 'fl',
    c: property([r!, g!, b!, 1]),
    o: property(typeof opacity === 'number' ? opacity * a : opacity),
    r: 1,
  };
};

type Stop = [offset: number, color: string];
const stops = (list: Stop[]) => {
  const colors = list.flatMap(([offset, color]) => [offset, ...fractions(color).slice(0, 3)]);
  const clear = list.some(([, color]) => color.length > 7);
  return {
    p: list.length,
    k: property([...colors, ...(clear ? list.flatMap(([offset, color]) => [offset, fractions(color)[3]!]) : [])]),
  };
};
const shade = (type: 1 | 2, from: number[], to: number[], list: (string | Stop)[], opacity: Moving<number>): Part => ({
  ty: 'gf',
  t: type,
  s: property(from),
  e: property(to),
  g: stops(list.map((one, index) => (typeof one === 'string' ? [index / (list.length - 1), one] : one))),
  o: property(opacity),
  r: 1,
});
/** A gradient along a line. */
export const shadeLine = (from: number[], to: number[], list: (string | Stop)[], opacity: Moving<number> = 100) =>
  shade(1, from, to, list, opacity);
/** A gradient around a point. */
export const shadeRound = (
  [x, y]: [number, number],
  radius: number,
  list: (string | Stop)[],
  opacity: Moving<number> = 100,
) => shade(2, [x, y], [x + radius, y], list, opacity);

export const line = (color: string, width: Moving<number>, opacity: Moving<number> = 100): Part => {
  const [r, g, b, a = 1] = fractions(color);
  return {
    ty: 'st',
    c: property([r!, g!, b!, 1]),
    o: property(typeof opacity === 'number' ? opacity * a : opacity),
    w: property(width),
    lc: 2,
    lj: 2,
  };
};
/** Shows only a part of the curves beside it, in percent of their length. */
export const trim = (start: Moving<number>, end: Moving<number>, turn: Moving<number> = 0): Part => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: property(turn),
  m: 1,
});

export type Pose = {
  /** Where the pivot goes; without it the pivot stays in its place. */
  at?: Moving<number[]>;
  pivot?: number[];
  /** In percent: one number for both sides. */
  size?: Moving<number> | Moving<number[]>;
  turn?: Moving<number>;
  opacity?: Moving<number>;
};

const both = (size: Pose['size']): Moving => {
  if (isMoving(size)) return { keys: (size.keys as Key[]).map(([t, at, ...ease]) => [t, pair(at), ...ease]) };
  return pair((size as Value | undefined) ?? 100);
};
const pair = (size: Value) => (Array.isArray(size) ? size : [size, size]);

const pose = ({ at, pivot, size, turn, opacity }: Pose) => ({
  a: property(pivot, [0, 0]),
  p: property(at ?? pivot, [0, 0]),
  s: property(both(size)),
  r: property(turn),
  o: property(opacity, 100),
});
/** The pose of shapes inside a layer: players know what isn't said, but for the opacity. */
const ownPose = ({ at, pivot, size, turn, opacity }: Pose) => ({
  ty: 'tr',
  ...(pivot && { a: property(pivot) }),
  p: property(at ?? pivot, [0, 0]),
  ...(size !== undefined && { s: property(both(size)) }),
  ...(turn !== undefined && { r: property(turn) }),
  o: property(opacity, 100),
});

/** Shapes with their paints; several paints lie one upon the other. */
export const shape = (parts: (Part | Part[])[], paints: Part[], how: Pose = {}): Part => ({
  ty: 'gr',
  it: [...parts.flat(), ...[...paints].reverse(), ownPose(how)],
});
/** Shapes that move together. */
export const group = (shapes: Part[], how: Pose = {}): Part => ({
  ty: 'gr',
  it: [...[...shapes].reverse(), ownPose(how)],
});

export type Layer = Pose & {
  name: string;
  shapes: Part[];
  /** The name of the layer with which this one moves. */
  parent?: string;
  /** The name of the layer inside whose shapes this one shows; that one isn't drawn itself. */
  inside?: string;
  from?: number;
  to?: number;
};

export type Drawing = {
  name: string;
  size: [number, number];
  /** In frames, sixty a second. */
  length: number;
  /** The frame that stands for the scene where motion is unwelcome; loaders have none. */
  still?: number;
  layers: Layer[];
};

/** The scene, as players read it. */
export function scene({ name, size: [w, h], length, still, layers }: Drawing) {
  // A matte lies right above the layer that shows inside it.
  const mattes = new Set(layers.map((layer) => layer.inside).filter(Boolean));
  const order = [...layers].reverse().flatMap((layer) => {
    if (mattes.has(layer.name)) return [];
    const matte = layers.find((one) => one.name === layer.inside);
    return matte ? [matte, layer] : [layer];
  });
  const number = (wanted?: string) => order.findIndex((one) => one.name === wanted) + 1 || undefined;
  return {
    v: '5.7.12',
    fr: 60,
    ip: 0,
    op: length,
    w,
    h,
    nm: name,
    ddd: 0,
    assets: [],
    layers: order.map((layer, index) => ({
      ddd: 0,
      ind: index + 1,
      ty: 4,
      nm: layer.name,
      parent: number(layer.parent),
      td: mattes.has(layer.name) ? 1 : undefined,
      tt: layer.inside ? 1 : undefined,
      sr: 1,
      ks: pose(layer),
      ao: 0,
      shapes: [...layer.shapes].reverse(),
      ip: layer.from ?? 0,
      op: layer.to ?? length,
      st: 0,
      bm: 0,
    })),
    markers: still === undefined ? [] : [{ tm: still, cm: 'still', dr: 0 }],
  };
}
