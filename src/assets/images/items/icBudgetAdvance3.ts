/*
 * Draws the shared check sign 40 units wide and high.
 */
import { check } from '../art/signs';
import { thing } from '../ink';

export default thing(check, 40);
