/*
 * Draws a medal numbered 2 in steel with a slate second colour.
 */
import { medal } from '../art/prizes';
import { thing } from '../ink';

export default thing(medal('2', '@steel', '#66799C'), 40);
