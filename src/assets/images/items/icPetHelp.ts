/*
 * Draws the shared question sign alone, passing 40 to thing.
 */
import { question } from '../art/signs';
import { thing } from '../ink';

export default thing(question, 40);
