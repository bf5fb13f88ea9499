/*
 * Wraps Lucide's settings gear, passing a soft value of 0.14.
 */
import Settings from 'lucide-react-native/icons/settings';
import { icon } from '../drawing';

export default icon(Settings, { soft: 0.14 });
