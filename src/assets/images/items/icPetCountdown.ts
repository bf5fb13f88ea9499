/*
 * Draws the shared clock alone, without the dog icPetActivity adds.
 */
import { clock } from '../art/signs';
import { thing } from '../ink';

export default thing(clock, 40);
