/*
 * A filled, round-cornered triangle pointing down, in the colour `sign` passes.
 */
import { Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(12, 8, (color) => (
  <Path d="M2.2 1.5h7.6c.9 0 1.3 1 .7 1.6l-3.7 3.9c-.5.5-1.2.5-1.6 0l-3.7-3.9c-.6-.6-.2-1.6.7-1.6z" fill={color} />
));
