/*
 * Pairs the bank with a plus sign, 56 units wide and high.
 */
import { bank } from '../art/money';
import { pair } from '../art/pieces';
import { plus } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(bank, plus), 56);
