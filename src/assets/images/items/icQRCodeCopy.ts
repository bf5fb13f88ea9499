/*
 * Wraps Lucide's copy glyph of two overlapping sheets, with no overrides.
 */
import Copy from 'lucide-react-native/icons/copy';
import { icon } from '../drawing';

export default icon(Copy);
