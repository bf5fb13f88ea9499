/*
 * Builds a DONATION text label in the rose ink.
 */
import { label } from '../art/pieces';

export default label('DONATION', '@rose');
