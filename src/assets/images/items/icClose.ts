/*
 * Wraps Lucide's X as an icon with 2.25 strokes.
 */
import X from 'lucide-react-native/icons/x';
import { icon } from '../drawing';

export default icon(X, { strokeWidth: 2.25 });
