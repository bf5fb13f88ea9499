/*
 * Draws a right-pointing play triangle on a disc in its default colours.
 */
import { disc } from '../art/signs';
import { thing } from '../ink';

export default thing(disc('M42 34l24 15l-24 15z'), 40);
