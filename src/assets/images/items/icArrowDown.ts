/*
 * Lucide's down chevron, a bare angle without a shaft, stroked at 2.25.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { icon } from '../drawing';

export default icon(ChevronDown, { strokeWidth: 2.25 });
