/*
 * Draws the shared target 40 units wide and high.
 */
import { target } from '../art/signs';
import { thing } from '../ink';

export default thing(target, 40);
