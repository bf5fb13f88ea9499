/*
 * Has `method` make the 'tap' picture in '#02AA4D', with the fourth argument set to true.
 */
import { method } from '../art/method';

export default method('GOOGLE PAY', 'tap', '#02AA4D', true);
