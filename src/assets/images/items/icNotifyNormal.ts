/*
 * Wraps Lucide's bell glyph, passing a soft value of 0.14.
 */
import Bell from 'lucide-react-native/icons/bell';
import { icon } from '../drawing';

export default icon(Bell, { soft: 0.14 });
