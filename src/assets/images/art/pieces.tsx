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

/** A word on a pill, as tall as 32 units. */
export function label(text: string, paint: string, edge: string) {
  const { d, width } = word(text, 11, 16, 9.5, 0.3);
  return painting(
    width + 32,
    34,
    <G>
      <Rect y={3} width={width + 32} height={30} rx={15} fill={edge} />
      <Rect width={width + 32} height={30} rx={15} fill={paint} />
      <Path d={d} stroke="#FFFFFF" strokeWidth={2.4} {...round} />
    </G>,
  );
}

const scraps = ['#FFBE3D', '#FF7A59', '#2FD0AE', '#62ADFF', '#A79BFF', '#F4527C'];

/** Paper scraps in the air, the same ones each time: `count` in a box from `x`, `y`. */
export const confetti = (count: number, x: number, y: number, width: number, height: number, seed = 1) => (
  <G>
    {Array.from({ length: count }, (_, index) => {
      const chance = (salt: number) =>
        Math.abs(Math.sin((index + 1) * 12.9898 * salt + seed * 78.233) * 43758.5453) % 1;
      const left = Math.round(x + chance(1) * width);
      const top = Math.round(y + chance(1.7) * height);
      const color = scraps[Math.floor(chance(2.3) * scraps.length)];
      const turn = Math.round(chance(3.1) * 360);
      const key = `${left} ${top}`;
      if (index % 4 === 0) return <Circle key={key} cx={left} cy={top} r={2.5 + chance(4) * 2} fill={color} />;
      if (index % 4 === 1) {
        return (
          <Path
            key={key}
            transform={`translate(${left} ${top}) rotate(${turn})`}
            d="M0 0c4-6 7 4 11-2s7 4 10-1"
            stroke={color}
            strokeWidth={2.6}
            {...round}
          />
        );
      }
      return (
        <Rect
          key={key}
          transform={`translate(${left} ${top}) rotate(${turn})`}
          width={5 + chance(5) * 4}
          height={9 + chance(6) * 4}
          rx={1.5}
          fill={color}
        />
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
