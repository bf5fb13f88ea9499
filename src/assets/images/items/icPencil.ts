/*
 * Wraps Lucide's pencil glyph as an icon of size 14.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { icon } from '../drawing';

export default icon(Pencil, { size: 14 });
