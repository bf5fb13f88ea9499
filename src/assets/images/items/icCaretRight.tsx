/*
 * The outline of `icCaretDown` with its axes swapped, so it points right.
 */
import { Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(8, 12, (color) => (
  <Path d="M1.5 2.2v7.6c0 .9 1 1.3 1.6.7l3.9-3.7c.5-.5.5-1.2 0-1.6l-3.9-3.7c-.6-.6-1.6-.2-1.6.7z" fill={color} />
));
