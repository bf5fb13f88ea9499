/*
 * Wraps Lucide's wheat ear as an icon, with no overrides.
 */
import Wheat from 'lucide-react-native/icons/wheat';
import { icon } from '../drawing';

export default icon(Wheat);
