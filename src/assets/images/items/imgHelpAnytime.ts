/*
 * Pairs a mint bubble with the question sign and hands the two to `thing` at 50.
 */
import { pair } from '../art/pieces';
import { bubble, question } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(bubble('@mint'), question), 50);
