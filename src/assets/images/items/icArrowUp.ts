/*
 * Lucide's up chevron, stroked at 2.25 to match `icArrowDown`.
 */
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { icon } from '../drawing';

export default icon(ChevronUp, { strokeWidth: 2.25 });
