/*
 * Hands the `growth` drawing to `thing` at 50, with nothing added to it.
 */
import { growth } from '../art/paper';
import { thing } from '../ink';

export default thing(growth, 50);
