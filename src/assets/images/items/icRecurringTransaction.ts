/*
 * Wraps Lucide's repeat loop of two arrows, with no overrides.
 */
import Repeat from 'lucide-react-native/icons/repeat';
import { icon } from '../drawing';

export default icon(Repeat);
