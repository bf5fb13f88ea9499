/*
 * Wraps Lucide's list glyph at size 15 with 2.25 strokes.
 */
import List from 'lucide-react-native/icons/list';
import { icon } from '../drawing';

export default icon(List, { size: 15, strokeWidth: 2.25 });
