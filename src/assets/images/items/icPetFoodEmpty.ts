/*
 * Draws the bowl with false passed, where icPetFooding takes the default.
 */
import { bowl } from '../art/pets';
import { thing } from '../ink';

export default thing(bowl(false), 50);
