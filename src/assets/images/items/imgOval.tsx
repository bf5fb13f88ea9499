/*
 * Draws an empty ring; radius 8.75 plus half the stroke gives 9.75, just inside the box's 10.
 */
import { Circle } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(20, 20, (color) => <Circle cx={10} cy={10} r={8.75} stroke={color} strokeWidth={2} />, {
  color: '#B9CDEB',
});
