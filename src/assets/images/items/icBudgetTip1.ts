/*
 * Draws the shared bank 40 units wide and high.
 */
import { bank } from '../art/money';
import { thing } from '../ink';

export default thing(bank, 40);
