/*
 * Wraps Lucide's circled alert mark as an icon, with no overrides.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { icon } from '../drawing';

export default icon(CircleAlert);
