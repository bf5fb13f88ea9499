import { Circle, G, Path } from 'react-native-svg';
import { confetti } from '../art/pieces';
import { painting } from '../ink';

export default painting(
  390,
  300,
  <G>
    <Circle cx={195} cy={20} r={220} fill="@halo" opacity={0.55} />
    <G strokeWidth={5} strokeLinecap="round">
      <Path d="M-6 40c40-30 40 40 76 12s28 34 54 16" stroke="@gold" />
      <Path d="M396 26c-34-22-44 36-74 14s-34 32-58 10" stroke="@coral" />
      <Path d="M30-6c-14 24 18 24 6 48s16 24 6 40" stroke="@mint" />
      <Path d="M352-6c14 26-18 28-4 52s-16 26-6 44" stroke="@violet" />
    </G>
    {confetti(46, 6, 4, 370, 190, 2)}
    <G opacity={0.5}>{confetti(14, 20, 190, 350, 90, 7)}</G>
  </G>,
);
