/*
 * Strokes two round-capped bars, seven units apart, grey by default.
 */
import { Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  24,
  24,
  (color) => <Path d="M4 8.5h16M4 15.5h16" stroke={color} strokeWidth={3.5} strokeLinecap="round" />,
  { color: '#8F92A1' },
);
