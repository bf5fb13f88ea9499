/*
 * Pairs the friends with a coin and hands the two to `thing` at 60.
 */
import { friends } from '../art/life';
import { coin } from '../art/money';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(friends, coin()), 60);
