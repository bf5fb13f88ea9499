/*
 * Draws the shared dog alone, with nothing paired to it.
 */
import { dog } from '../art/pets';
import { thing } from '../ink';

export default thing(dog, 50);
