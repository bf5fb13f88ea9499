/*
 * Wraps Lucide's own bird glyph rather than the shared bird path.
 */
import Bird from 'lucide-react-native/icons/bird';
import { icon } from '../drawing';

export default icon(Bird);
