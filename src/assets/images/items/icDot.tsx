/*
 * Draws a coloured dot on a white disc; a faint dark disc one unit lower shows beneath as a
 * shadow.
 */
import { Circle, G } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  20,
  20,
  (color) => (
    <G>
      <Circle cx={10} cy={10.5} r={9.5} fill="#0B1B45" fillOpacity={0.14} />
      <Circle cx={10} cy={9.5} r={9} fill="#FFFFFF" />
      <Circle cx={10} cy={9.5} r={5} fill={color} />
    </G>
  ),
  { color: '#0052CC' },
);
