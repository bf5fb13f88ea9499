/*
 * Wraps Lucide's right-left arrows; icTransaction uses the left-right order.
 */
import ArrowRightLeft from 'lucide-react-native/icons/arrow-right-left';
import { icon } from '../drawing';

export default icon(ArrowRightLeft);
