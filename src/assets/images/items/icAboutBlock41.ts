/*
 * Draws the shared globe 50 units wide and high.
 */
import { globe } from '../art/life';
import { thing } from '../ink';

export default thing(globe, 50);
