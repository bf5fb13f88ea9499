/*
 * Wraps Lucide's circled question mark as an icon, with no overrides.
 */
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { icon } from '../drawing';

export default icon(CircleQuestionMark);
