/*
 * Pairs the shared dog drawing with the growth drawing.
 */
import { growth } from '../art/paper';
import { dog } from '../art/pets';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(dog, growth), 50);
