/*
 * Wraps Lucide's light bulb glyph, passing a soft value of 0.14.
 */
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { icon } from '../drawing';

export default icon(Lightbulb, { soft: 0.14 });
