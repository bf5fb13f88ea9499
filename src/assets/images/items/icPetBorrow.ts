/*
 * Pairs the shared dog drawing with a banknote.
 */
import { banknote } from '../art/money';
import { dog } from '../art/pets';
import { pair } from '../art/pieces';
import { thing } from '../ink';

export default thing(pair(dog, banknote), 50);
