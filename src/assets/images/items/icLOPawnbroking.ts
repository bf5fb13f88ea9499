/*
 * Wraps Lucide's cut gem glyph, passing a soft value of 0.14.
 */
import Gem from 'lucide-react-native/icons/gem';
import { icon } from '../drawing';

export default icon(Gem, { soft: 0.14 });
