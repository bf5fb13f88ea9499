/*
 * Pairs a bone with the shared lens sign.
 */
import { bone } from '../art/pets';
import { pair } from '../art/pieces';
import { lens } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(bone, lens), 50);
