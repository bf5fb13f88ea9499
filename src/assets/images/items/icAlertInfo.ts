/*
 * Lucide's info sign at size 32, with the stroke left to `icon`.
 */
import Info from 'lucide-react-native/icons/info';
import { icon } from '../drawing';

export default icon(Info, { size: 32 });
