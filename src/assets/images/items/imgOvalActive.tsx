/*
 * Draws the ring of imgOval with a solid dot of radius 5 in the middle, which leaves a gap of 2.75
 * up to the ring's inner edge.
 */
import { Circle, G } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  20,
  20,
  (color) => (
    <G>
      <Circle cx={10} cy={10} r={8.75} stroke={color} strokeWidth={2} />
      <Circle cx={10} cy={10} r={5} fill={color} />
    </G>
  ),
  { color: '#0F6EFF' },
);
