/*
 * Wraps Lucide's cloud with an up arrow, passing a soft value of 0.14.
 */
import CloudUpload from 'lucide-react-native/icons/cloud-upload';
import { icon } from '../drawing';

export default icon(CloudUpload, { soft: 0.14 });
