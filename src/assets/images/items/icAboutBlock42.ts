/*
 * Draws the shared rocket 50 units wide and high.
 */
import { rocket } from '../art/prizes';
import { thing } from '../ink';

export default thing(rocket, 50);
