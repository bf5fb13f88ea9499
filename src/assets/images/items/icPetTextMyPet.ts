/*
 * Builds a MY PET text label in the blue ink.
 */
import { label } from '../art/pieces';

export default label('MY PET', '@blue');
