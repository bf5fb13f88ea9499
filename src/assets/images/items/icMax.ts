/*
 * Exports the shared plain drawing as it is, with no artwork of its own.
 */
import { plain } from '../drawing';

export default plain;
