/*
 * Wraps Lucide's megaphone glyph, passing a soft value of 0.14.
 */
import Megaphone from 'lucide-react-native/icons/megaphone';
import { icon } from '../drawing';

export default icon(Megaphone, { soft: 0.14 });
