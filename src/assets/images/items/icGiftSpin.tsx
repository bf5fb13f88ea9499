/*
 * Draws a round gold-rimmed button with a blue face, the word SPIN and a white glint.
 */
import { Circle, G, Path } from 'react-native-svg';
import { word } from '../art/letters';
import { thing } from '../ink';

/**
 * SPIN is laid out twice: once to measure its width, then again starting half that width left of x
 * = 50.
 */
export default thing(
  <G>
    <Circle cx={50} cy={50} r={50} fill="@amber" />
    <Circle cx={50} cy={49} r={47} fill="@gold" />
    <Circle cx={50} cy={51} r={39} fill="#123A9E" />
    <Circle cx={50} cy={49} r={38} fill="@blue" />
    <Path
      d={word('SPIN', 17, 50 - word('SPIN', 17).width / 2, 41).d}
      stroke="#FFFFFF"
      strokeWidth={4.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M20 36a33 33 0 0 1 18-18" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={4} strokeLinecap="round" />
  </G>,
  60,
);
