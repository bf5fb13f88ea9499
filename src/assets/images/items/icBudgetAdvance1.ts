/*
 * Pairs the phone with a pie chart, 40 units wide and high.
 */
import { phone } from '../art/life';
import { pie } from '../art/paper';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(phone, pie), 40);
