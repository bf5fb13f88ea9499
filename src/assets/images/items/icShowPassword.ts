/*
 * Wraps Lucide's open eye, the counterpart of icHidePassword's crossed-out one.
 */
import Eye from 'lucide-react-native/icons/eye';
import { icon } from '../drawing';

export default icon(Eye);
