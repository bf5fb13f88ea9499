import { G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { mark } from '../art/logo';
import { painting } from '../ink';

export default painting(
  110,
  40,
  <G>
    <G transform="translate(2 4) scale(.31)">
      <Path d={mark.bar + mark.left} fill="@blue" />
      <Path d={mark.right} fill="@royal" />
    </G>
    <Rect x={42} y={7} width={66} height={26} rx={9} fill="@gold" />
    <Path
      d={word('PRO', 12, 56, 14).d}
      stroke="#7A3E00"
      strokeWidth={2.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>,
);
