/*
 * Paints the white logo mark on a blue disc with a faint glint at its upper left.
 */
import { Circle, G, Path } from 'react-native-svg';
import { mark } from '../art/logo';
import { painting } from '../ink';

/**
 * The mark's three parts are joined into one path, so they share one transform and fill.
 */
export default painting(
  50,
  50,
  <G>
    <Circle cx={25} cy={25} r={25} fill="@blue" />
    <Path d="M5 19a21 21 0 0 1 14-14" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={1.6} strokeLinecap="round" />
    <Path transform="translate(12.5 12.6) scale(.25)" d={mark.bar + mark.left + mark.right} fill="#FFFFFF" />
  </G>,
);
