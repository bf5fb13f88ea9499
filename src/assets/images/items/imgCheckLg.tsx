/*
 * Draws a white tick on a solid disc with a faint halo, in a box of 50 by 50. The halo's radius of
 * 25 fills the box and the disc's 19 leaves 6 of it showing. The tick stays white whatever colour
 * is passed in.
 */
import { Circle, G, Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  50,
  50,
  (color) => (
    <G>
      <Circle cx={25} cy={25} r={25} fill={color} fillOpacity={0.16} />
      <Circle cx={25} cy={25} r={19} fill={color} />
      <Path
        d="M17 25.5l5.7 5.7l10.8-12"
        stroke="#FFFFFF"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  ),
  { color: '#02AA4D' },
);
