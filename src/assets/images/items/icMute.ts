/*
 * Wraps Lucide's silenced speaker, the counterpart of icVolume's sounding one.
 */
import VolumeX from 'lucide-react-native/icons/volume-x';
import { icon } from '../drawing';

export default icon(VolumeX);
