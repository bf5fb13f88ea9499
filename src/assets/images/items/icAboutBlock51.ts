/*
 * Draws the shared flag 50 units wide and high.
 */
import { flag } from '../art/signs';
import { thing } from '../ink';

export default thing(flag, 50);
