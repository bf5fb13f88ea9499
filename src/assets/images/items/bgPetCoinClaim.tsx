/*
 * Draws a mint pill with a coin on its left end; the darker copy two units lower shows as a rim.
 */
import { G, Rect } from 'react-native-svg';
import { coin } from '../art/money';
import { place } from '../art/place';
import { painting } from '../ink';

export default painting(
  120,
  40,
  <G>
    <Rect x={14} y={8} width={104} height={26} rx={13} fill="#0B7F6C" />
    <Rect x={14} y={6} width={104} height={26} rx={13} fill="@mint" />
    {place(coin(), 1, 1, 38)}
  </G>,
);
