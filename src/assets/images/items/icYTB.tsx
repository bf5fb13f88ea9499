/*
 * Hands a white, round-cornered play triangle to social with a red.
 */
import { Path } from 'react-native-svg';
import { social } from '../art/social';

export default social(
  '#E5484D',
  <Path d="M16 13.5c0-1 1-1.6 2-1l9 6.3c.8.5.8 1.8 0 2.4l-9 6.3c-1 .6-2 0-2-1z" fill="#FFFFFF" />,
);
