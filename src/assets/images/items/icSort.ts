/*
 * Wraps Lucide's down arrow beside bars that run wide to narrow.
 */
import ArrowDownWideNarrow from 'lucide-react-native/icons/arrow-down-wide-narrow';
import { icon } from '../drawing';

export default icon(ArrowDownWideNarrow);
