/*
 * Makes the ACH picture with the shared `method` builder, using columns and blue.
 */
import { method } from '../art/method';

export default method('ACH', 'columns', '#0F6EFF', true);
