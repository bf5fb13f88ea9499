/*
 * Draws a gift and two coins before a halo centred below the bottom edge, so just its upper part
 * shows. The ground shapes come first to lie beneath them.
 */
import { Circle, G } from 'react-native-svg';
import { coin } from '../art/money';
import { confetti, ground } from '../art/pieces';
import { place } from '../art/place';
import { gift } from '../art/prizes';
import { painting } from '../ink';

export default painting(
  390,
  220,
  <G>
    <Circle cx={195} cy={260} r={230} fill="@halo" opacity={0.6} />
    <G opacity={0.7}>{confetti(18, 14, 20, 360, 130, 4)}</G>
    {ground(322, 206, 120, 14)}
    {ground(62, 206, 100, 12)}
    {place(gift, 274, 112, 96)}
    {place(coin(), 20, 146, 58)}
    {place(coin('T', 'blue'), 66, 164, 42)}
  </G>,
);
