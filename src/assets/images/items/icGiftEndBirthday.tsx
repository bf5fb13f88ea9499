import { G, Path } from 'react-native-svg';
import { balloon, cake } from '../art/party';
import { confetti, ground } from '../art/pieces';
import { place } from '../art/place';
import { gift, trophy } from '../art/prizes';
import { painting } from '../ink';

export default painting(
  345,
  200,
  <G>
    <Path d="M20 176c-24-46 4-100 60-104c40-60 150-62 190-4c56-4 78 62 52 108z" fill="#EAF2FF" />
    {place(balloon('@violet'), 34, 18, 96, -8)}
    {place(balloon('@mint'), 76, 4, 84, 5)}
    {place(balloon(), 226, 6, 92, 8)}
    {confetti(30, 20, 6, 305, 110, 6)}
    {ground(172, 186, 270, 20)}
    {place(gift, 44, 102, 80)}
    {place(cake, 112, 64, 120)}
    {place(trophy, 232, 98, 82)}
  </G>,
);
