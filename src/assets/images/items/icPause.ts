/*
 * Wraps Lucide's circled pause sign at 14, the size icStop uses.
 */
import CirclePause from 'lucide-react-native/icons/circle-pause';
import { icon } from '../drawing';

export default icon(CirclePause, { size: 14 });
