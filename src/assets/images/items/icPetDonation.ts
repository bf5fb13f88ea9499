/*
 * Pairs a blue paw with the shared heart sign.
 */
import { paw } from '../art/pets';
import { pair } from '../art/pieces';
import { heart } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(paw('@blue'), heart), 50);
