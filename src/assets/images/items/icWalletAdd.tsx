/*
 * Paints a wallet with a plus sign over it; the plus comes second to stay on top.
 */
import { G } from 'react-native-svg';
import { wallet } from '../art/money';
import { place } from '../art/place';
import { plus } from '../art/signs';
import { painting } from '../ink';

export default painting(
  80,
  100,
  <G>
    {place(wallet, 2, 14, 70)}
    {place(plus, 40, 50, 40)}
  </G>,
  0.5,
);
