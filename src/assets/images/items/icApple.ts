/*
 * Lucide's apple, the fruit, at size 22 with `soft` at 1.
 */
import Apple from 'lucide-react-native/icons/apple';
import { icon } from '../drawing';

export default icon(Apple, { soft: 1, size: 22 });
