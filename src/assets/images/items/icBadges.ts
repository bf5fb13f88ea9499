/*
 * Draws the shared trophy 32 units wide and high.
 */
import { trophy } from '../art/prizes';
import { thing } from '../ink';

export default thing(trophy, 32);
