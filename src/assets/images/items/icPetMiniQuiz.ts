/*
 * Pairs the shared dog drawing with a cap.
 */
import { cap } from '../art/life';
import { dog } from '../art/pets';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(dog, cap), 50);
