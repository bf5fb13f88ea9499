/*
 * Makes the WIRE picture with the shared `method` builder, using a world and teal.
 */
import { method } from '../art/method';

export default method('WIRE', 'world', '#0E7BA3', true);
