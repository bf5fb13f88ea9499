/*
 * Draws the shared bulb sign alone, passing 32 to thing.
 */
import { bulb } from '../art/signs';
import { thing } from '../ink';

export default thing(bulb, 32);
