/*
 * Pairs the friends with a gem and hands the two to `thing` at 120.
 */
import { friends } from '../art/life';
import { pair } from '../art/pieces';
import { gem } from '../art/prizes';
import { thing } from '../ink';

export default thing(pair(friends, gem()), 120);
