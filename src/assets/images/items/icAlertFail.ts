/*
 * Lucide's cross at size 32, with a stroke of 2.25.
 */
import X from 'lucide-react-native/icons/x';
import { icon } from '../drawing';

export default icon(X, { size: 32, strokeWidth: 2.25 });
