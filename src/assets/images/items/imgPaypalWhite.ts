/*
 * Has `method` make the 'wave' picture in '#0A56B1', with the fourth argument set to true.
 */
import { method } from '../art/method';

export default method('PAYPAL', 'wave', '#0A56B1', true);
