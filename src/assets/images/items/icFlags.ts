/*
 * Offers a flag group with one entry, us, drawn by plain.
 */
import { plain } from '../drawing';
import { group } from '../lazily';

export default group({ us: plain });
