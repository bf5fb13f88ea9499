/*
 * Pairs the shared dog drawing with a clock.
 */
import { dog } from '../art/pets';
import { pair } from '../art/pieces';
import { clock } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(dog, clock), 50);
