/*
 * Pairs the bank with a green disc that bears two arrows circling each other.
 */
import { bank } from '../art/money';
import { pair } from '../art/pieces';
import { disc } from '../art/signs';
import { thing } from '../ink';

export default thing(
  pair(bank, disc('M30 44a21 21 0 0 1 38-4M70 28v13h-13M70 54a21 21 0 0 1-38 4M30 70v-13h13', '@green', '#127A3A')),
  40,
);
