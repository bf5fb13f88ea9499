import type { ReactNode } from 'react';
import { Circle, ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';
import { painting } from '../ink';
import { word } from './letters';
import { place } from './place';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A picture with a small one in its lower right corner, cut out around it: on any ground both stay clear. */
export const pair = (large: ReactNode, small: ReactNode) => (
  <G>
    <Defs>
      <ClipPath id="beside">
        <Path d="M-20-20h140v140h-140zM77 47.500a28 28 0 1 0 0 56a28 28 0 1 0 0-56z" />
      </ClipPath>
    </Defs>
    <G clipPath="url(#beside)">{place(large, 0, 0, 88)}</G>
    {place(small, 52, 50, 50)}
  </G>
);

/** The soft shadow of what stands at `x`, `y`. */
export const ground = (x: number, y: number, width: number, height = width / 7) => (
  <Ellipse cx={x} cy={y} rx={width / 2} ry={height / 2} fill="@shadow" />
);

/** A word on a pill. */
export function label(text: string, paint: string, ink = '#FFFFFF') {
  const { d, width } = word(text, 9.5, 15, 9.25, 0.42);
  return painting(
    width + 30,
    28,
    <G>
      <Rect width={width + 30} height={28} rx={14} fill={paint} />
      <Rect
        x={0.75}
        y={0.75}
        width={width + 28.5}
        height={26.5}
        rx={13.25}
        stroke="#FFFFFF"
        strokeOpacity={0.3}
        strokeWidth={1.5}
      />
      <Path d={d} stroke={ink} strokeWidth={2} {...round} />
    </G>,
  );
}

const scraps = ['#FFBE3D', '#62ADFF', '#FF8A66', '#1F78FF', '#A79BFF', '#2FD0AE'];

/** Cut paper in the air, the same each time: `count` pieces spread over a box from `x`, `y`, some of them farther away. */
export const confetti = (count: number, x: number, y: number, width: number, height: number, seed = 1) => (
  <G>
    {Array.from({ length: count }, (_, index) => {
      const part = (step: number) => (seed * 0.37 + (index + 1) * step) % 1;
      // Steps that never meet spread the pieces evenly without a pattern.
      const left = (x + part(0.7549) * width).toFixed(1);
      const top = (y + part(0.5698) * height).toFixed(1);
      const size = 0.65 + part(0.618) * 0.6;
      const color = scraps[index % scraps.length];
      const place = `translate(${left} ${top}) rotate(${Math.round(part(0.4142) * 180)}) scale(${size.toFixed(2)})`;
      return (
        <G key={place} transform={place} opacity={Math.min(1, size - 0.1)}>
          {index % 3 === 0 && <Path d="M0 0c2-8 10-10 15-4" stroke={color} strokeWidth={3} {...round} />}
          {index % 3 === 1 && <Rect width={4} height={11} rx={1.6} fill={color} />}
          {index % 3 === 2 && <Circle r={2.6} fill={color} />}
        </G>
      );
    })}
  </G>
);

/** Small lights around a picture. */
export const sparkle = (x: number, y: number, size: number, color = '#FFFFFF') => (
  <Path
    transform={`translate(${x} ${y}) scale(${size / 20})`}
    d="M0-10c1 6 4 9 10 10c-6 1-9 4-10 10c-1-6-4-9-10-10c6-1 9-4 10-10z"
    fill={color}
  />
);
