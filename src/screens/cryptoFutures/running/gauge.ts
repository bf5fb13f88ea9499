type RGB = readonly [number, number, number];

/** The innermost and the outermost colour of a side's bars. */
const barColors = {
  future_up: {
    lit: [
      [57, 160, 128],
      [22, 117, 87],
    ],
    unlit: [
      [229, 232, 247],
      [207, 225, 255],
    ],
  },
  future_down: {
    lit: [
      [233, 101, 2],
      [179, 14, 14],
    ],
    unlit: [
      [241, 241, 241],
      [247, 236, 236],
    ],
  },
} as const satisfies Record<string, Record<string, [RGB, RGB]>>;

export type Side = keyof typeof barColors;

/** A colour between two: the more weight, the nearer to the first. */
function pickHex(color1: RGB, color2: RGB, weight: number): string {
  const mixed = color1.map((value, at) => Math.round(value * weight + (color2[at] as number) * (1 - weight)));
  return `rgb(${mixed.join()})`;
}

export interface Bar {
  /** From 1, beside the coin, to 10. */
  number: number;
  color: string;
  /** The colour of its inner part, as far as that is lit by itself. */
  lit: string;
  /** Tenths of its width. */
  slices: number;
}

/** The ten bars of one side. A loss, below 0, lights the left side; each bar stands for ten percent. */
export function barsOf(side: Side, percent: number): Bar[] {
  const isLit = percent !== 0 && percent > 0 === (side === 'future_up');
  const size = isLit ? Math.abs(percent) : 0;
  const whole = Math.trunc(size / 10);
  const { lit, unlit } = barColors[side];
  return Array.from({ length: 10 }, (_, index) => {
    const number = index + 1;
    const weight = (10 - number) / 10;
    const [first, second] = number <= whole ? lit : unlit;
    return {
      number,
      color: pickHex(first, second, weight),
      lit: pickHex(lit[0], lit[1], weight),
      slices: number === whole + 1 ? Math.trunc(size - whole * 10) : 0,
    };
  });
}

/** From which percentage on the platform is asked whether the position still runs: a loss is cut a little earlier. */
export const recheckFrom = (symbol: string, gapRate = 0) => (symbol === '-' ? 100 - gapRate * 10_000 : 100);
