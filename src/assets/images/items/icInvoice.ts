/*
 * Wraps Lucide's text document glyph, passing a soft value of 0.14.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { icon } from '../drawing';

export default icon(FileText, { soft: 0.14 });
