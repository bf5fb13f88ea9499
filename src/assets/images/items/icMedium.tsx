/*
 * Strokes a white M, shaped by word, and hands it to social with a near-black.
 */
import { Path } from 'react-native-svg';
import { word } from '../art/letters';
import { social } from '../art/social';

export default social(
  '#23262F',
  <Path
    d={word('M', 13, 14.3, 13.5).d}
    stroke="#FFFFFF"
    strokeWidth={3}
    strokeLinecap="round"
    strokeLinejoin="round"
  />,
);
