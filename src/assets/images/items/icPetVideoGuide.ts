/*
 * Draws the shared video sign alone, passing 50 to thing.
 */
import { video } from '../art/signs';
import { thing } from '../ink';

export default thing(video, 50);
