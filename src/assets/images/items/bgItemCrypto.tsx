import { Circle, G, Rect } from 'react-native-svg';
import { coin } from '../art/money';
import { place } from '../art/place';
import { painting } from '../ink';

export default painting(
  160,
  90,
  <G>
    <Rect width={160} height={90} rx={16} fill="@violet" />
    <Circle cx={132} cy={10} r={56} fill="#FFFFFF" fillOpacity={0.12} />
    {place(coin('B'), 96, 26, 50)}
  </G>,
);
