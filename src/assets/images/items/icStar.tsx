/*
 * Fills the shared star, drawn in a 100-unit box, at size 16.
 */
import { Path } from 'react-native-svg';
import { starShape } from '../art/shapes';
import { sign } from '../drawing';

export default sign(100, 100, (color) => <Path d={starShape} fill={color} />, { size: 16, color: '#F5A623' });
