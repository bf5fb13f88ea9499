/*
 * Wraps Lucide's hourglass glyph, passing a soft value of 0.14.
 */
import Hourglass from 'lucide-react-native/icons/hourglass';
import { icon } from '../drawing';

export default icon(Hourglass, { soft: 0.14 });
