/*
 * Wraps Lucide's scan frame with a line across it, with no overrides.
 */
import ScanLine from 'lucide-react-native/icons/scan-line';
import { icon } from '../drawing';

export default icon(ScanLine);
