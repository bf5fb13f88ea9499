/*
 * Builds a badge in a 120 by 120 space from a look, a picture and a caption. The caption is
 * measured first, because its width sets the ribbon and the tails; then the layers are painted
 * from back to front. The plate's thickness is the same hexagon drawn 4 lower in the edge colour.
 */
import type { ReactNode } from 'react';
import { Ellipse, G, Path } from 'react-native-svg';
import { painting } from '../ink';
import { word } from './letters';
import { place } from './place';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
/**
 * The radius runs from the centre to a corner, and corners point up and down. `hexagon(42)` starts
 * at 60, 12, is about 36.4 wide to either side and has upright sides 42 long.
 */
const hexagon = (radius: number, x = 60, y = 54) => {
  const side = radius * 0.866;
  const half = radius / 2;
  return `M${x} ${y - radius}l${side} ${half}v${radius}l${-side} ${half}l${-side} ${-half}v${-radius}z`;
};

interface Paint {
  rim: string;
  edge: string;
  /** The caption's colour, white unless the ribbon is light. */
  ink?: string;
}
const looks = {
  start: { rim: '@blue', edge: '#1A3FC0' },
  warm: { rim: '@mint', edge: '#0B7F6C' },
  win: { rim: '@gold', edge: '#B85F05', ink: '#6B3600' },
  refer: { rim: '@violet', edge: '#3D2CA8' },
  act: { rim: '@coral', edge: '#B8380F' },
  card: { rim: '@night', edge: '#070D20' },
  gold: { rim: '@bullion', edge: '#8E6115', ink: '#5A3605' },
  platinum: { rim: '@platinum', edge: '#74859F', ink: '#273D57' },
  diamond: { rim: '@onyx', edge: '#05070E' },
  off: { rim: '#C3CCDA', edge: '#A5B0C2' },
};
export type Look = keyof typeof looks;

/** A badge: a picture on a plate, and what it was given for on a ribbon. */
export function badge(look: Look, picture: ReactNode, caption: string) {
  // Reading the look as `Paint` makes `ink` optional, so looks without one fall back to white.
  const { rim, edge, ink = '#FFFFFF' }: Paint = looks[look];
  const off = look === 'off';
  // The later call repeats 8.2 and 0.42 so that this width fits the drawn caption.
  const { width } = word(caption, 8.2, 0, 0, 0.42);
  // Leaves 9 beside the caption, but at least 20 from the middle: a width of 60 gives 39, a width
  // of 10 gives 20. The tails reach 9 further, so widths up to 84 keep their points inside the
  // 120.
  const half = Math.max(width / 2 + 9, 20);
  const ribbon = (y: number) => `M${60 - half} ${y}h${half * 2}v18h${-half * 2}z`;
  return painting(
    120,
    120,
    <G>
      <Ellipse cx={60} cy={113} rx={34} ry={5} fill="@shadow" />
      <Path d={hexagon(42, 60, 58)} fill={edge} stroke={edge} strokeWidth={14} {...round} />
      <Path d={hexagon(42)} fill={rim} stroke={rim} strokeWidth={14} {...round} />
      <Path
        d={hexagon(39)}
        fill={off ? '#F1F4F9' : '@paper'}
        stroke={off ? '#F1F4F9' : '#FFFFFF'}
        strokeWidth={5}
        {...round}
      />
      <G opacity={off ? 0.35 : 1}>{place(picture, 34, 22, 52)}</G>
      <Path
        d={`M${60 - half} 88l-9 3l4 7l-4 8h14zM${60 + half} 88l9 3l-4 7l4 8h-14z`}
        fill={edge}
        stroke={edge}
        strokeWidth={2}
        {...round}
      />
      <Path d={ribbon(84)} fill={rim} stroke={rim} strokeWidth={4} {...round} />
      <Path d={word(caption, 8.2, 60 - width / 2, 88.9, 0.42).d} stroke={ink} strokeWidth={1.9} {...round} />
    </G>,
  );
}
