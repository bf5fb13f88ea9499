import { Circle, G } from 'react-native-svg';
import { balloon } from '../art/party';
import { confetti, ground } from '../art/pieces';
import { place } from '../art/place';
import { gift } from '../art/prizes';
import { painting } from '../ink';

export default painting(
  390,
  220,
  <G>
    <Circle cx={195} cy={240} r={200} fill="@halo" opacity={0.5} />
    {place(balloon('@violet'), 4, 20, 92, -8)}
    {place(balloon(), 44, 54, 80, 6)}
    {place(balloon('@mint'), 304, 30, 88, 8)}
    {ground(80, 206, 110, 14)}
    {ground(316, 206, 110, 14)}
    {place(gift, 36, 124, 82)}
    {place(gift, 274, 132, 74)}
    {confetti(22, 90, 60, 210, 130, 4)}
  </G>,
);
