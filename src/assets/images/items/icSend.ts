/*
 * Wraps Lucide's paper plane as an icon of size 18.
 */
import Send from 'lucide-react-native/icons/send';
import { icon } from '../drawing';

export default icon(Send, { size: 18 });
