/*
 * Wraps Lucide's pie chart glyph, passing a soft value of 0.14.
 */
import ChartPie from 'lucide-react-native/icons/chart-pie';
import { icon } from '../drawing';

export default icon(ChartPie, { soft: 0.14 });
