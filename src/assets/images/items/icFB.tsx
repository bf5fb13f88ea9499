/*
 * Strokes a white f and hands it to social with a blue.
 */
import { Path } from 'react-native-svg';
import { social } from '../art/social';

export default social(
  '#0F6EFF',
  <Path d="M23 11h-1a4 4 0 0 0-4 4v14M14 19h8" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />,
);
