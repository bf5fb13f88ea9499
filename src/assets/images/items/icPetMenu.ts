/*
 * Draws three equal bars, 13 units apart, on a default disc.
 */
import { disc } from '../art/signs';
import { thing } from '../ink';

export default thing(disc('M32 36h36M32 49h36M32 62h36'), 40);
