/*
 * Wraps Lucide's single clockwise arrow with 2.25 strokes.
 */
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import { icon } from '../drawing';

export default icon(RotateCw, { strokeWidth: 2.25 });
