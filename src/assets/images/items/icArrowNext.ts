/*
 * Lucide's right arrow at size 30, on the default stroke.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { icon } from '../drawing';

export default icon(ArrowRight, { size: 30 });
