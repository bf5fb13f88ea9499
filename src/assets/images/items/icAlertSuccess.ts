/*
 * Lucide's check mark at size 32, its stroke matching the failure cross.
 */
import Check from 'lucide-react-native/icons/check';
import { icon } from '../drawing';

export default icon(Check, { size: 32, strokeWidth: 2.25 });
