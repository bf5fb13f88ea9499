/*
 * Wraps Lucide's left-right arrows; icTransfer uses the right-left order.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { icon } from '../drawing';

export default icon(ArrowLeftRight);
