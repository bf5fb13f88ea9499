/*
 * Lucide's right chevron at size 18, given a grey of its own.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { icon } from '../drawing';

export default icon(ChevronRight, { size: 18, color: '#8F92A1', strokeWidth: 2.25 });
