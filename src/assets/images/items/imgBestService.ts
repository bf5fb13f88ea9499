/*
 * Draws the shared service bell alone, passing 50 to thing.
 */
import { serviceBell } from '../art/life';
import { thing } from '../ink';

export default thing(serviceBell, 50);
