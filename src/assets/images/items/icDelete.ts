/*
 * Wraps Lucide's second trash can glyph, with no overrides.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import { icon } from '../drawing';

export default icon(Trash2);
