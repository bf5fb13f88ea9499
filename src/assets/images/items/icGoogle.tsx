/*
 * Strokes an open ring with an inward bar, forming a G, white unless a colour is given.
 */
import { Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  24,
  24,
  (color) => (
    <Path
      d="M18.5 6.5a8.5 8.5 0 1 0 2 5.5h-7.5"
      stroke={color}
      strokeWidth={3.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
  { color: '#FFFFFF' },
);
