/*
 * Wraps Lucide's shield with a question mark, setting its own blue.
 */
import ShieldQuestionMark from 'lucide-react-native/icons/shield-question-mark';
import { icon } from '../drawing';

export default icon(ShieldQuestionMark, { size: 18, color: '#398FDA' });
