/*
 * Draws the logo in one colour by joining its three parts into one path.
 */
import { Path } from 'react-native-svg';
import { mark } from '../art/logo';
import { sign } from '../drawing';

export default sign(24, 24, (color) => (
  <Path transform="translate(1 .5) scale(.22)" d={mark.bar + mark.left + mark.right} fill={color} />
));
