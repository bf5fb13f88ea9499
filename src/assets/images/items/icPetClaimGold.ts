/*
 * Pairs a bone with a coin in its default look.
 */
import { coin } from '../art/money';
import { bone } from '../art/pets';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(bone, coin()), 50);
