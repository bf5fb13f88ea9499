import { G, Path, Rect } from 'react-native-svg';
import { type Drawing, sign } from '../drawing';
import { word } from './letters';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Plain signs of payment methods and banks, as lines in a box of 24 x 24. */
const glyphs = {
  bolt: 'M13 4l-7 9h6l-1 7l7-9h-6z',
  columns: 'M4 10l8-5l8 5zM6 13v4M12 13v4M18 13v4M4 20h16',
  world: 'M12 4a8 8 0 1 0 0 16a8 8 0 1 0 0-16zM4 12h16M12 4c-5 5-5 11 0 16c5-5 5-11 0-16z',
  smile: 'M5 8c1 8 13 8 14 0M9 5v1M15 5v1M8 19h8',
  wave: 'M4 9c3-4 5-4 8 0s5 4 8 0M4 16c3-4 5-4 8 0s5 4 8 0',
  pen: 'M5 19l1-5l9-9l4 4l-9 9zM12 8l4 4',
  peak: 'M4 18l6-11l4 7l2-3l4 7z',
  anchor: 'M12 6v14M5 13c0 9 14 9 14 0M9 9h6',
  trail: 'M5 18c8 0 3-12 14-12M15 3l4 3l-3 4',
  seal: 'M12 4l7 3v5c0 4-3 7-7 8c-4-1-7-4-7-8v-5zM9 12l2 2l4-4',
  tap: 'M7 6c3 4 3 8 0 12M12 4c4 5 4 11 0 16M17 2',
};

/** A method's sign and name in one line, 30 high; the white one stands on a coloured ground. */
export function method(text: string, glyph: keyof typeof glyphs, color: string, white = false): Drawing {
  const { d, width } = word(text, 11, 34, 9.5, 0.3);
  return sign(width + 38, 30, () => (
    <G>
      <Rect x={1} y={2} width={26} height={26} rx={8} fill={white ? '#FFFFFF' : color} />
      <Path
        transform="translate(4 5) scale(.84)"
        d={glyphs[glyph]}
        stroke={white ? color : '#FFFFFF'}
        strokeWidth={2.4}
        {...round}
      />
      <Path d={d} stroke={white ? '#FFFFFF' : color} strokeWidth={2.2} {...round} />
    </G>
  ));
}
