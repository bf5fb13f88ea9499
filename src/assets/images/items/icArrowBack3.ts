/*
 * Lucide's left chevron, with size, stroke and colour left to `icon`.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { icon } from '../drawing';

export default icon(ChevronLeft);
