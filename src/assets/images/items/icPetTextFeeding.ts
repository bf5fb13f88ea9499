/*
 * Builds a FEEDING label in gold, with a dark brown second colour.
 */
import { label } from '../art/pieces';

export default label('FEEDING', '@gold', '#6B3600');
