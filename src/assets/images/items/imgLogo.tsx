/*
 * Draws the mark and the name side by side in one colour, 136 by 50. The mark is filled but the
 * name is stroked, so the weight of its letters comes from the stroke: 14.5 scaled by .195 is
 * about 2.8.
 */
import { G, Path } from 'react-native-svg';
import { mark, name } from '../art/logo';
import { sign } from '../drawing';

export default sign(
  136,
  50,
  (color) => (
    <G>
      <Path transform="translate(1 9.5) scale(.3)" d={mark.bar + mark.left + mark.right} fill={color} />
      <Path
        transform="translate(38.5 14.4) scale(.195)"
        d={name}
        stroke={color}
        strokeWidth={14.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  ),
  { color: '#FFFFFF' },
);
