/*
 * Draws a violet panel over a darker one four units lower, with two white paws sharing a group
 * opacity of 0.18 as faint decoration.
 */
import { G, Rect } from 'react-native-svg';
import { paw } from '../art/pets';
import { place } from '../art/place';
import { painting } from '../ink';

export default painting(
  300,
  90,
  <G>
    <Rect y={4} width={300} height={86} rx={20} fill="#3D2CA8" />
    <Rect width={300} height={86} rx={20} fill="@violet" />
    <G opacity={0.18}>
      {place(paw('#FFFFFF'), 214, 6, 74, 18)}
      {place(paw('#FFFFFF'), 16, 30, 44, -16)}
    </G>
  </G>,
);
