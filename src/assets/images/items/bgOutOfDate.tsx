/*
 * Draws a phone on two pale discs, with a green renewal sign over its lower right and sparkles
 * around it.
 */
import { Circle, G } from 'react-native-svg';
import { phone } from '../art/life';
import { ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { disc } from '../art/signs';
import { painting } from '../ink';

/**
 * A nearly closed arc of radius 21, then a separate corner stroke that forms its arrowhead.
 */
const renew = disc('M69 41a21 21 0 1 0 2 15M70 28v14h-14', '@green', '#127A3A');

export default painting(
  320,
  260,
  <G>
    <Circle cx={160} cy={126} r={118} fill="#F0F5FF" />
    <Circle cx={160} cy={126} r={86} fill="#DFEBFF" />
    {ground(160, 242, 170, 16)}
    {place(phone, 60, 28, 208)}
    {place(renew, 176, 142, 84)}
    {sparkle(62, 66, 18, '#FFBE3D')}
    {sparkle(268, 82, 13, '#62ADFF')}
    {sparkle(48, 168, 10, '#62ADFF')}
  </G>,
);
