/*
 * Pairs the shared dog drawing with the outward arrow sign.
 */
import { dog } from '../art/pets';
import { pair } from '../art/pieces';
import { arrowOut } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(dog, arrowOut), 50);
