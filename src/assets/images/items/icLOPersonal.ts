/*
 * Wraps Lucide's round-shouldered user glyph as an icon, with no overrides.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { icon } from '../drawing';

export default icon(UserRound);
