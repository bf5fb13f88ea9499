/*
 * Pairs a sprout with a coin in the coin's default look.
 */
import { coin } from '../art/money';
import { pair } from '../art/pieces';
import { sprout } from '../art/prizes';
import { thing } from '../ink';

export default thing(pair(sprout, coin()), 60);
