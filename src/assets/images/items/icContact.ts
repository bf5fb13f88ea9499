/*
 * Wraps Lucide's round contact card glyph, with no overrides.
 */
import ContactRound from 'lucide-react-native/icons/contact-round';
import { icon } from '../drawing';

export default icon(ContactRound);
