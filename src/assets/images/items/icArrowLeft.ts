/*
 * Lucide's left arrow at size 15, with a stroke of 2.25.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { icon } from '../drawing';

export default icon(ArrowLeft, { size: 15, strokeWidth: 2.25 });
