/*
 * Paints a birthday scene of balloons, a gift and a cake on a pale blue disc.
 */
import { Circle, G } from 'react-native-svg';
import { balloon, cake } from '../art/party';
import { confetti, ground } from '../art/pieces';
import { place } from '../art/place';
import { gift } from '../art/prizes';
import { painting } from '../ink';

/**
 * Children paint in order, so the ground must precede the gift and cake that stand on it.
 */
export default painting(
  345,
  200,
  <G>
    <Circle cx={172} cy={100} r={96} fill="#EAF2FF" />
    {confetti(22, 20, 8, 300, 110, 3)}
    {place(balloon('@blue'), 226, 10, 104, 7)}
    {place(balloon('@gold'), 262, 52, 84, 12)}
    {ground(172, 186, 270, 18)}
    {place(gift, 22, 106, 78)}
    {place(cake, 104, 42, 142)}
  </G>,
);
