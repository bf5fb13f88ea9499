/*
 * Draws a celebration backdrop: a halo centred near the top edge, then three confetti layers
 * fading from full opacity to 0.75 and 0.4.
 */
import { Circle, G } from 'react-native-svg';
import { confetti } from '../art/pieces';
import { painting } from '../ink';

export default painting(
  390,
  300,
  <G>
    <Circle cx={195} cy={10} r={240} fill="@halo" opacity={0.6} />
    {confetti(30, 10, 0, 370, 120, 2)}
    <G opacity={0.75}>{confetti(16, 14, 110, 360, 90, 5)}</G>
    <G opacity={0.4}>{confetti(9, 20, 200, 350, 90, 3)}</G>
  </G>,
);
