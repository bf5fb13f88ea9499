/*
 * Draws the shared pie chart 40 units wide and high.
 */
import { pie } from '../art/paper';
import { thing } from '../ink';

export default thing(pie, 40);
