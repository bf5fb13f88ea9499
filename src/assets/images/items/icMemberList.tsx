/*
 * Draws a check mark on a disc, both in one colour; the disc's 0.18 opacity keeps the mark
 * readable over it.
 */
import { Circle, G, Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  16,
  16,
  (color) => (
    <G>
      <Circle cx={8} cy={8} r={8} fill={color} fillOpacity={0.18} />
      <Path
        d="M4.8 8.2l2.3 2.3l4.2-4.7"
        stroke={color}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  ),
  { color: '#F5A623' },
);
