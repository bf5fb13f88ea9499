/*
 * Fills the shared bird, scaled by 1.05 and then shifted up and left.
 */
import { Path } from 'react-native-svg';
import { bird } from '../art/social';
import { sign } from '../drawing';

export default sign(24, 24, (color) => <Path transform="translate(-8.4 -8) scale(1.05)" d={bird} fill={color} />);
