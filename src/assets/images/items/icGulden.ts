/*
 * Draws one coin, leaving its label and colour to coin's defaults.
 */
import { coin } from '../art/money';
import { thing } from '../ink';

export default thing(coin(), 64);
