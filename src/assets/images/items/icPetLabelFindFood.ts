/*
 * Builds a FIND FOOD text label in coral, using label's default second colour.
 */
import { label } from '../art/pieces';

export default label('FIND FOOD', '@coral');
