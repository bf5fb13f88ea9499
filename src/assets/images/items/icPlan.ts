/*
 * Pairs a target with a sprout, passing 44 to thing.
 */
import { pair } from '../art/pieces';
import { sprout } from '../art/prizes';
import { target } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(target, sprout), 44);
