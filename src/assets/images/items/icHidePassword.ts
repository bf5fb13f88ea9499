/*
 * Wraps Lucide's crossed-out eye, the counterpart of icShowPassword's open eye.
 */
import EyeOff from 'lucide-react-native/icons/eye-off';
import { icon } from '../drawing';

export default icon(EyeOff);
