/*
 * Sets `pile(3)` over the right edge of `pile(6)`, which is drawn first and so stays behind.
 */
import { G } from 'react-native-svg';
import { pile } from '../art/money';
import { place } from '../art/place';
import { thing } from '../ink';

export default thing(
  <G>
    {place(pile(6), -4, 0, 66)}
    {place(pile(3), 42, 24, 60)}
  </G>,
  50,
);
