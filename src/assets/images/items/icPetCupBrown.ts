/*
 * Draws a medal numbered 3 in amber with a brown second colour.
 */
import { medal } from '../art/prizes';
import { thing } from '../ink';

export default thing(medal('3', '@amber', '#8A3A12'), 40);
