/*
 * Draws a dashed rule; stopping one unit short of each side leaves room for the round caps.
 */
import { Line } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  345,
  2,
  (color) => (
    <Line x1={1} y1={1} x2={344} y2={1} stroke={color} strokeWidth={1.5} strokeDasharray="6 6" strokeLinecap="round" />
  ),
  { color: '#D8D8D8' },
);
