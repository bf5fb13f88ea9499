/*
 * Builds a CAPITAL ONE badge with the trail mark in blue.
 */
import { method } from '../art/method';

export default method('CAPITAL ONE', 'trail', '#1858A2');
