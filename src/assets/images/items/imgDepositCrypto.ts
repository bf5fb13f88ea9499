/*
 * Pairs the wallet with `coin('B')` and hands the two to `thing` at 60.
 */
import { coin, wallet } from '../art/money';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(wallet, coin('B')), 60);
