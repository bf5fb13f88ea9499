/*
 * Wraps Lucide's column chart glyph as an icon, with no overrides.
 */
import ChartColumn from 'lucide-react-native/icons/chart-column';
import { icon } from '../drawing';

export default icon(ChartColumn);
