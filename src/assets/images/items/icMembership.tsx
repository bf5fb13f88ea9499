/*
 * Fills a crown and the separate band below it as two subpaths of one path, so they share a
 * colour.
 */
import { Path } from 'react-native-svg';
import { sign } from '../drawing';

export default sign(
  24,
  24,
  (color) => (
    <Path
      d="M3 8.2c-.2-1 .9-1.7 1.7-1.1l3.9 2.9l2.6-5c.3-.7 1.3-.7 1.6 0l2.6 5l3.9-2.9c.8-.6 1.9.1 1.7 1.1l-1.6 8.3h-14.8zM5 18.5h14v.8c0 .7-.5 1.2-1.2 1.2h-11.6c-.7 0-1.2-.5-1.2-1.2z"
      fill={color}
    />
  ),
  { color: '#2164DD' },
);
