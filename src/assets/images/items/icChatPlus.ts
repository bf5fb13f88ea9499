/*
 * Wraps Lucide's plus glyph at size 16 with 2.25 strokes.
 */
import Plus from 'lucide-react-native/icons/plus';
import { icon } from '../drawing';

export default icon(Plus, { size: 16, strokeWidth: 2.25 });
