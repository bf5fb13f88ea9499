/*
 * Wraps Lucide's sounding speaker, the counterpart of icMute's silenced one.
 */
import Volume2 from 'lucide-react-native/icons/volume-2';
import { icon } from '../drawing';

export default icon(Volume2);
