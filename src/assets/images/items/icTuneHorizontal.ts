/*
 * Wraps Lucide's horizontal sliders glyph as an icon, with no overrides.
 */
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { icon } from '../drawing';

export default icon(SlidersHorizontal);
