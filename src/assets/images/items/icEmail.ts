/*
 * Wraps Lucide's mail envelope as an icon, with no overrides.
 */
import Mail from 'lucide-react-native/icons/mail';
import { icon } from '../drawing';

export default icon(Mail);
