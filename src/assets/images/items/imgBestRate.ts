/*
 * Draws the shared percent sign alone, passing 50 to thing.
 */
import { percent } from '../art/signs';
import { thing } from '../ink';

export default thing(percent, 50);
