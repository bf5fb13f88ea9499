/*
 * Paints a group of friends on a pale cloud-like blob, with a coin, a plus sign, sparkles and a
 * dot around them.
 */
import { Circle, G, Path } from 'react-native-svg';
import { friends } from '../art/life';
import { coin } from '../art/money';
import { sparkle } from '../art/pieces';
import { place } from '../art/place';
import { plus } from '../art/signs';
import { painting } from '../ink';

/**
 * The blob comes first, as it would otherwise cover the figures.
 */
export default painting(
  180,
  120,
  <G>
    <Path d="M20 100c-16-30 4-62 34-64c14-26 60-32 78-8c32-2 44 32 28 72z" fill="#EAF2FF" />
    {place(friends, 42, 8, 92)}
    {place(coin(), 14, 48, 34)}
    {place(plus, 126, 56, 38)}
    {sparkle(150, 28, 13, '#FFBE3D')}
    {sparkle(34, 24, 9, '#62ADFF')}
    <Circle cx={166} cy={48} r={3} fill="#9CC7FF" />
  </G>,
);
