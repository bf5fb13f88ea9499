/*
 * Draws a ring above and a map pin below, joined by a dotted line, all in one colour. The dashes
 * are just 0.1 long, so their round caps turn them into dots 2.2 wide, one every 5.1 units.
 */
import { Circle, G, Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  16,
  60,
  (color) => (
    <G>
      <Circle cx={8} cy={8} r={5} stroke={color} strokeWidth={2.5} />
      <Path d="M8 18v20" stroke={color} strokeWidth={2.2} strokeDasharray="0.1 5" strokeLinecap="round" />
      <Path d="M8 56c-4-5-6-7-6-10a6 6 0 0 1 12 0c0 3-2 5-6 10z" fill={color} />
    </G>
  ),
  { color: '#0F6EFF' },
);
