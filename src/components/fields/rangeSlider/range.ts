export interface Scale {
  min: number;
  max: number;
  step: number;
}
/** The lower and the upper value. */
export type Range = readonly [number, number];

const decimalsOf = (step: number) => String(step).split('.')[1]?.length ?? 0;

/** The nearest value on the scale: 8.3, never 8.299999. */
export function snap(value: number, { min, max, step }: Scale): number {
  const steps = Math.round((Math.min(Math.max(value, min), max) - min) / step);
  return Number(Math.min(min + steps * step, max).toFixed(decimalsOf(step)));
}

/** The range with one end moved: it stops at the other end. */
export function moved([low, high]: Range, end: 0 | 1, value: number, scale: Scale): Range {
  const next = snap(value, scale);
  return end === 0 ? [Math.min(next, high), high] : [low, Math.max(next, low)];
}
