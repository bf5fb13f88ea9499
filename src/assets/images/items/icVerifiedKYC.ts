/*
 * Draws icGoogleAuth's green check shield alone, passing 24 to thing.
 */
import { shield } from '../art/signs';
import { thing } from '../ink';

export default thing(shield('@green', 'check'), 24);
