/*
 * Builds a BANK OF AMERICA badge with the peak mark, passing true.
 */
import { method } from '../art/method';

export default method('BANK OF AMERICA', 'peak', '#DA2134', true);
