/*
 * Pairs a calendar with a paw in its default colour.
 */
import { calendar } from '../art/paper';
import { paw } from '../art/pets';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(calendar, paw()), 50);
