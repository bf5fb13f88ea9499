/*
 * Paints a blue disc with a faint white ring and a fainter white centre, all sharing one centre
 * point.
 */
import { Circle, G } from 'react-native-svg';
import { painting } from '../ink';

export default painting(
  120,
  120,
  <G>
    <Circle cx={60} cy={60} r={60} fill="@blue" />
    <Circle cx={60} cy={60} r={42} stroke="#FFFFFF" strokeOpacity={0.3} strokeWidth={2} />
    <Circle cx={60} cy={60} r={24} fill="#FFFFFF" fillOpacity={0.16} />
  </G>,
);
