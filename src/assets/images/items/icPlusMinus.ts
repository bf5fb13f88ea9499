/*
 * Wraps Lucide's diff glyph, a plus above a minus, with no overrides.
 */
import Diff from 'lucide-react-native/icons/diff';
import { icon } from '../drawing';

export default icon(Diff);
