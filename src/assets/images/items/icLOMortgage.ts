/*
 * Wraps Lucide's house glyph, passing a soft value of 0.14.
 */
import House from 'lucide-react-native/icons/house';
import { icon } from '../drawing';

export default icon(House, { soft: 0.14 });
