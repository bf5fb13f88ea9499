/*
 * Lucide's arrow to the upper right, in white at size 20.
 */
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import { icon } from '../drawing';

export default icon(ArrowUpRight, { size: 20, color: '#FFFFFF', strokeWidth: 2.25 });
