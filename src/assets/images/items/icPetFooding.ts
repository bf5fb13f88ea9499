/*
 * Pairs the dog with a bowl in its default state.
 */
import { bowl, dog } from '../art/pets';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(dog, bowl()), 50);
