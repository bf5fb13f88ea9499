/*
 * Builds a WELLS FARGO badge with the anchor mark in red.
 */
import { method } from '../art/method';

export default method('WELLS FARGO', 'anchor', '#CE4332');
