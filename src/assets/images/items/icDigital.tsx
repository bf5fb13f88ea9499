/*
 * Draws a white star over a blue coin whose label is a blank.
 */
import { G, Path } from 'react-native-svg';
import { coin } from '../art/money';
import { starShape } from '../art/shapes';
import { thing } from '../ink';

/**
 * At scale .44 the 100-unit star spans 28 to 72 across, centred on x = 50.
 */
export default thing(
  <G>
    {coin(' ', 'blue')}
    <Path transform="translate(28 25) scale(.44)" d={starShape} fill="#FFFFFF" />
  </G>,
  64,
);
