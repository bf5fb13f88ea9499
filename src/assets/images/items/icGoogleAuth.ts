/*
 * Pairs a phone with a green shield that bears a check.
 */
import { phone } from '../art/life';
import { pair } from '../art/pieces';
import { shield } from '../art/signs';
import { thing } from '../ink';

export default thing(pair(phone, shield('@green', 'check')), 64);
