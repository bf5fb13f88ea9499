/*
 * Draws a night-blue voucher band with cards, a gift and confetti at the right. The clip holds the
 * halo, which reaches x 490, and the wave, which starts at x -10, within 390 by 200. `painting`
 * renames the clip's id and its reference together for each view.
 */
import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { card } from '../art/money';
import { confetti } from '../art/pieces';
import { place } from '../art/place';
import { gift } from '../art/prizes';
import { painting } from '../ink';

export default painting(
  390,
  200,
  <G>
    <Defs>
      <ClipPath id="band">
        <Rect width={390} height={200} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#band)">
      <Rect width={390} height={200} fill="@night" />
      <Circle cx={340} cy={150} r={150} fill="@halo" />
      <Path d="M-10 168c90-60 180 20 260-24s110-30 150-20v90h-410z" fill="#3F7BFF" fillOpacity={0.16} />
      <G opacity={0.85}>
        {place(card('@coral', '#A8361F'), 296, 84, 92, 18)}
        {place(card(), 268, 104, 92, -6)}
        {place(gift, 326, 128, 60)}
      </G>
      <G opacity={0.75}>{confetti(12, 250, 8, 130, 70, 5)}</G>
    </G>
  </G>,
);
