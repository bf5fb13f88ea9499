/*
 * Paints a check sign on two translucent green discs; where they overlap the tint deepens, giving
 * a halo.
 */
import { Circle, G } from 'react-native-svg';
import { place } from '../art/place';
import { check } from '../art/signs';
import { painting } from '../ink';

export default painting(
  96,
  96,
  <G>
    <Circle cx={48} cy={48} r={48} fill="#3FBF5F" fillOpacity={0.12} />
    <Circle cx={48} cy={48} r={38} fill="#3FBF5F" fillOpacity={0.16} />
    {place(check, 19, 18, 58)}
  </G>,
);
