/*
 * Builds a TD BANK badge with the columns mark, passing true.
 */
import { method } from '../art/method';

export default method('TD BANK', 'columns', '#02AA4D', true);
