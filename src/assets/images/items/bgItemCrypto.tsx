/*
 * Draws a violet card with a coin over a pale curve, whose outer corner repeats the card's radius
 * of 16.
 */
import { G, Path, Rect } from 'react-native-svg';
import { coin } from '../art/money';
import { place } from '../art/place';
import { painting } from '../ink';

export default painting(
  160,
  90,
  <G>
    <Rect width={160} height={90} rx={16} fill="@violet" />
    <Path d="M80 0h64a16 16 0 0 1 16 16v42a58 58 0 0 1-80-58z" fill="#FFFFFF" fillOpacity={0.12} />
    {place(coin('B'), 96, 26, 50)}
  </G>,
);
