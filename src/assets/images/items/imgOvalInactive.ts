/*
 * Exports the very component of imgOval under a second name, so a change there shows in both.
 */
import Oval from './imgOval';

export default Oval;
