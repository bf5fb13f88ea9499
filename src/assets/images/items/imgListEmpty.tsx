/*
 * Paints two tilted sheets under a lens, on pale discs and a ground shadow, for a light
 * background. The sheet behind is drawn first and faded to 0.75, so the front one stands out; the
 * lens follows because it overlaps both.
 */
import { Circle, G } from 'react-native-svg';
import { sheet } from '../art/paper';
import { ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { lens } from '../art/signs';
import { painting } from '../ink';

export default painting(
  180,
  140,
  <G>
    <Circle cx={90} cy={66} r={62} fill="#EEF4FF" />
    <Circle cx={90} cy={66} r={46} fill="#E2EDFF" />
    {ground(90, 130, 110, 12)}
    <G opacity={0.75}>{place(sheet, 78, 24, 82, 12)}</G>
    {place(sheet, 30, 18, 98, -7)}
    {place(lens, 92, 72, 56)}
    {sparkle(28, 34, 14, '#9CC7FF')}
    {sparkle(158, 50, 10, '#FFBE3D')}
    <Circle cx={20} cy={88} r={4} fill="#BFD9FF" />
    <Circle cx={164} cy={94} r={3} fill="#9CC7FF" />
  </G>,
);
