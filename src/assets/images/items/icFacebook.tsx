/*
 * Strokes a bare f in the caller's colour, white by default, so it needs a darker ground.
 */
import { Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  26,
  26,
  (color) => (
    <Path
      d="M18 4.5h-1.5a4 4 0 0 0-4 4v14.5M8 12.5h8.5"
      stroke={color}
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
  { color: '#FFFFFF' },
);
