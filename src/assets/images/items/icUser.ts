/*
 * Wraps Lucide's circled user glyph, passing a soft value of 0.14.
 */
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import { icon } from '../drawing';

export default icon(CircleUserRound, { soft: 0.14 });
