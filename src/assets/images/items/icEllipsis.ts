/*
 * Wraps Lucide's three-dot ellipsis as an icon with 2.25 strokes.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { icon } from '../drawing';

export default icon(Ellipsis, { strokeWidth: 2.25 });
