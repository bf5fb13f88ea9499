/*
 * Draws a rounded badge with MAX written on it in strokes.
 */
import { G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { sign } from '../drawing';

/**
 * The caller's colour fills the badge alone; the letters stay white, so a pale colour would hide
 * them.
 */
export default sign(
  42,
  24,
  (color) => (
    <G>
      <Rect width={42} height={24} rx={7} fill={color} />
      <Path
        d={word('MAX', 8.5, 8.5, 7.75).d}
        stroke="#FFFFFF"
        strokeWidth={1.9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  ),
  { color: '#0F6EFF' },
);
