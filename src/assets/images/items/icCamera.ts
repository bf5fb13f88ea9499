/*
 * Lucide's camera, on the defaults of `icon`.
 */
import Camera from 'lucide-react-native/icons/camera';
import { icon } from '../drawing';

export default icon(Camera);
