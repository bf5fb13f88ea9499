import type { ChartSet } from './types';

export interface Scale {
  min: number;
  max: number;
  step: number;
  /** From the top down. */
  ticks: number[];
}

/** Numbers come as texts, or not at all. */
export const numberOf = (value: unknown): number => {
  const number = Number(value ?? 0);
  return Number.isFinite(number) ? number : 0;
};

const steps = [1, 2, 2.5, 5, 10];

/** An axis of round numbers that holds every value, and zero. */
export function scaleOf(sets: Pick<ChartSet, 'values'>[], lines = 4): Scale {
  const values = sets.flatMap((set) => set.values.map(numberOf));
  const low = Math.min(0, ...values);
  const high = Math.max(0, ...values) || (low < 0 ? 0 : 1);
  const rough = (high - low) / lines;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = (steps.find((one) => one * power >= rough) ?? 10) * power;
  const from = Math.floor(low / step);
  const to = Math.max(Math.ceil(high / step), from + 1);
  const ticks = Array.from({ length: to - from + 1 }, (_, i) => Number(((to - i) * step).toPrecision(12)));
  return { min: ticks.at(-1) ?? 0, max: ticks[0] ?? 1, step, ticks };
}

/** The shares of the whole in percent, with one decimal at most; they add up to 100. */
export function sharesOf(values: number[]): number[] {
  const positive = values.map((value) => Math.max(numberOf(value), 0));
  const total = positive.reduce((sum, value) => sum + value, 0);
  if (total === 0) return positive.map(() => 0);
  const exact = positive.map((value) => (value / total) * 1000);
  const shares = exact.map(Math.floor);
  const left = 1000 - shares.reduce((sum, share) => sum + share, 0);
  const byRest = exact.map((value, i) => ({ i, rest: value % 1 })).sort((a, b) => b.rest - a.rest);
  for (const { i } of byRest.slice(0, left)) shares[i] = (shares[i] ?? 0) + 1;
  return shares.map((share) => share / 10);
}
