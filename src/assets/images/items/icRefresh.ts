/*
 * Wraps Lucide's two-arrow refresh glyph; icReload has the single arrow.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { icon } from '../drawing';

export default icon(RefreshCw);
