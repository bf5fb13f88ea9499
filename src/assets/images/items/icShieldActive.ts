/*
 * Wraps Lucide's shield with a check, passing a soft value of 0.14.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { icon } from '../drawing';

export default icon(ShieldCheck, { soft: 0.14 });
