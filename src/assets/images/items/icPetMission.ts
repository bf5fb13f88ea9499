/*
 * Pairs a target with a paw in its default colour.
 */
import { paw } from '../art/pets';
import { pair } from '../art/pieces';
import { target } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(target, paw()), 50);
