/*
 * Wraps Lucide's double upward chevrons as an icon, with no overrides.
 */
import ChevronsUp from 'lucide-react-native/icons/chevrons-up';
import { icon } from '../drawing';

export default icon(ChevronsUp);
