/*
 * Draws the head of a ticket, 345 units wide like its scalloped foot, so the two line up at one
 * scale. The white circle is centred at y 38, on the blue band's lower edge.
 */
import { G, Path, Rect } from 'react-native-svg';
import { mark } from '../art/logo';
import { painting } from '../ink';

export default painting(
  345,
  60,
  <G>
    <Path d="M18 0h309a18 18 0 0 1 18 18v42h-345v-42a18 18 0 0 1 18-18z" fill="#FFFFFF" />
    <Path d="M18 0h309a18 18 0 0 1 18 18v20h-345v-20a18 18 0 0 1 18-18z" fill="@blue" />
    <Rect x={16} y={4} width={313} height={2} rx={1} fill="#FFFFFF" fillOpacity={0.4} />
    <Path d="M172.5 12a26 26 0 1 0 0 52a26 26 0 1 0 0-52z" fill="#FFFFFF" />
    <G transform="translate(159 24) scale(.27)">
      <Path d={mark.bar + mark.left} fill="@blue" />
      <Path d={mark.right} fill="@royal" />
    </G>
  </G>,
);
