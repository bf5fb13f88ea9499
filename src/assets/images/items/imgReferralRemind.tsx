/*
 * Paints a tilted envelope with a bell at its upper right and a check at its lower right. The
 * three strokes at the left suggest speed. The bell and the check overlap the envelope, so they
 * have to follow it.
 */
import { Circle, G, Path } from 'react-native-svg';
import { envelope } from '../art/paper';
import { ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { bell, check } from '../art/signs';
import { painting } from '../ink';

export default painting(
  180,
  130,
  <G>
    <Circle cx={92} cy={62} r={58} fill="#EAF2FF" />
    <Path d="M4 58h26M12 74h20M2 90h22" stroke="#9CC7FF" strokeWidth={4} strokeLinecap="round" />
    {ground(94, 120, 90, 10)}
    {place(envelope(), 42, 14, 98, -6)}
    {place(bell, 116, 2, 44, 14)}
    {place(check, 110, 74, 42)}
    {sparkle(44, 18, 12, '#FFBE3D')}
  </G>,
);
