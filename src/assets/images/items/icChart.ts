/*
 * Wraps Lucide's chart-line glyph as an icon, with no overrides.
 */
import ChartLine from 'lucide-react-native/icons/chart-line';
import { icon } from '../drawing';

export default icon(ChartLine);
