/*
 * Wraps Lucide's circled stop sign at 14, the size icPause uses.
 */
import CircleStop from 'lucide-react-native/icons/circle-stop';
import { icon } from '../drawing';

export default icon(CircleStop, { size: 14 });
