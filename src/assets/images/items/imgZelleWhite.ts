/*
 * Has `method` make the 'bolt' picture in '#6055CC', with the fourth argument set to true.
 */
import { method } from '../art/method';

export default method('ZELLE', 'bolt', '#6055CC', true);
