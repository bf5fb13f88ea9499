/*
 * Paints a crowd between a coin and a gift, with confetti behind them, on 320 by 200. The backdrop
 * is a white disc at 0.1 opacity and no solid fill, so the colour of the screen shows through it.
 */
import { Circle, G } from 'react-native-svg';
import { crowd } from '../art/life';
import { coin } from '../art/money';
import { confetti, ground } from '../art/pieces';
import { place } from '../art/place';
import { gift } from '../art/prizes';
import { painting } from '../ink';

export default painting(
  320,
  200,
  <G>
    <Circle cx={160} cy={104} r={92} fill="#FFFFFF" fillOpacity={0.1} />
    {confetti(22, 20, 6, 280, 90, 3)}
    {ground(160, 184, 220, 18)}
    {place(crowd, 80, 28, 160)}
    {place(gift, 236, 116, 70)}
    {place(coin(), 34, 118, 58)}
  </G>,
);
