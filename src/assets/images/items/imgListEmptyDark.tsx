/*
 * Repeats the scene of imgListEmpty for a dark background, with the sheets and the lens at the
 * same places. Its discs are white at 0.05 opacity, the rear sheet is fainter, and there is no
 * ground shadow.
 */
import { Circle, G } from 'react-native-svg';
import { sheet } from '../art/paper';
import { sparkle } from '../art/pieces';
import { place } from '../art/place';
import { lens } from '../art/signs';
import { painting } from '../ink';

export default painting(
  180,
  140,
  <G>
    <Circle cx={90} cy={66} r={62} fill="#FFFFFF" fillOpacity={0.05} />
    <Circle cx={90} cy={66} r={46} fill="#FFFFFF" fillOpacity={0.05} />
    <G opacity={0.35}>{place(sheet, 78, 24, 82, 12)}</G>
    <G opacity={0.9}>{place(sheet, 30, 18, 98, -7)}</G>
    {place(lens, 92, 72, 56)}
    {sparkle(28, 34, 14, '#62ADFF')}
    {sparkle(158, 50, 10, '#FFBE3D')}
  </G>,
);
