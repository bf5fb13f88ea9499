/*
 * Lucide's crossed-out bell, on the defaults of `icon`.
 */
import BellOff from 'lucide-react-native/icons/bell-off';
import { icon } from '../drawing';

export default icon(BellOff);
