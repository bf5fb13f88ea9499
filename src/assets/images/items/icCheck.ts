/*
 * Wraps Lucide's check mark, overriding just the stroke width, to 2.25.
 */
import Check from 'lucide-react-native/icons/check';
import { icon } from '../drawing';

export default icon(Check, { strokeWidth: 2.25 });
