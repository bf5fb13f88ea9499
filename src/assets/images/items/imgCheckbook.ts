/*
 * Has `method` make the 'pen' picture in '#349D84', leaving out the fourth argument.
 */
import { method } from '../art/method';

export default method('CHECKBOOK', 'pen', '#349D84');
