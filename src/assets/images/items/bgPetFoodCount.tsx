/*
 * Draws a coral pill with a bone on its left end; the darker copy two units lower shows as a rim.
 */
import { G, Rect } from 'react-native-svg';
import { bone } from '../art/pets';
import { place } from '../art/place';
import { painting } from '../ink';

export default painting(
  120,
  40,
  <G>
    <Rect x={14} y={8} width={104} height={26} rx={13} fill="#B8380F" />
    <Rect x={14} y={6} width={104} height={26} rx={13} fill="@coral" />
    {place(bone, 0, 0, 40)}
  </G>,
);
