/*
 * Draws a white tick on a disc that fills the box of 20 by 20 to its edges; the colour passed in
 * changes the disc alone.
 */
import { Circle, G, Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  20,
  20,
  (color) => (
    <G>
      <Circle cx={10} cy={10} r={10} fill={color} />
      <Path d="M6 10.5l2.8 2.8l5.5-6" stroke="#FFFFFF" strokeWidth={2.2} strokeLinecap="round" strokeLinejoin="round" />
    </G>
  ),
  { color: '#0F6EFF' },
);
