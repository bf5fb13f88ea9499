/*
 * Pairs the wallet with a banknote and hands the two to `thing` at 60.
 */
import { banknote, wallet } from '../art/money';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(wallet, banknote), 60);
