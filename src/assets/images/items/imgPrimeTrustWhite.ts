/*
 * Has `method` make the 'seal' picture in '#2334D0', with the fourth argument set to true.
 */
import { method } from '../art/method';

export default method('PRIME TRUST', 'seal', '#2334D0', true);
