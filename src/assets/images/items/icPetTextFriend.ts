/*
 * Builds a FRIENDS text label in the violet ink.
 */
import { label } from '../art/pieces';

export default label('FRIENDS', '@violet');
