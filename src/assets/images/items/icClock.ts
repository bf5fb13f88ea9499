/*
 * Wraps Lucide's clock face as an icon of size 18.
 */
import Clock from 'lucide-react-native/icons/clock';
import { icon } from '../drawing';

export default icon(Clock, { size: 18 });
