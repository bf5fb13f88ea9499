/*
 * Lucide's arrow to the lower left, on the defaults of `icon`.
 */
import ArrowDownLeft from 'lucide-react-native/icons/arrow-down-left';
import { icon } from '../drawing';

export default icon(ArrowDownLeft);
