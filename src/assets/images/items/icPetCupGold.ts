/*
 * Draws a medal numbered 1 in medal's own default colours.
 */
import { medal } from '../art/prizes';
import { thing } from '../ink';

export default thing(medal('1'), 40);
