/*
 * Lucide's plus with its stroke set to 2.25.
 */
import Plus from 'lucide-react-native/icons/plus';
import { icon } from '../drawing';

export default icon(Plus, { strokeWidth: 2.25 });
