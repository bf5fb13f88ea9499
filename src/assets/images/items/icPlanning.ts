/*
 * Wraps Lucide's clipboard with a list, passing a soft value of 0.14.
 */
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import { icon } from '../drawing';

export default icon(ClipboardList, { soft: 0.14 });
