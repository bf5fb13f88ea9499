/*
 * Pairs the shared dog drawing with a plus sign.
 */
import { dog } from '../art/pets';
import { pair } from '../art/pieces';
import { plus } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(dog, plus), 50);
