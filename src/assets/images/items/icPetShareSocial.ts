/*
 * Pairs the shared dog drawing with a megaphone.
 */
import { dog } from '../art/pets';
import { pair } from '../art/pieces';
import { megaphone } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(dog, megaphone), 50);
