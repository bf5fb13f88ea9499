/*
 * Draws a blue pill with a star on its left end. A darker copy beneath gives the rim, and a
 * translucent white line gives the shine.
 */
import { G, Path, Rect } from 'react-native-svg';
import { place } from '../art/place';
import { star } from '../art/signs';
import { painting } from '../ink';

export default painting(
  120,
  40,
  <G>
    <Rect x={14} y={8} width={104} height={26} rx={13} fill="#123A9E" />
    <Rect x={14} y={6} width={104} height={26} rx={13} fill="@blue" />
    <Path d="M46 12h60" stroke="#FFFFFF" strokeOpacity={0.4} strokeWidth={2} strokeLinecap="round" />
    {place(star(), 0, 0, 40)}
  </G>,
);
