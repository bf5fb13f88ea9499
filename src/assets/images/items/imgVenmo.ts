/*
 * Has `method` make the 'smile' picture in '#398FDA', leaving out the fourth argument.
 */
import { method } from '../art/method';

export default method('VENMO', 'smile', '#398FDA');
