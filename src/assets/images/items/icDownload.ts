/*
 * Wraps Lucide's download arrow as an icon of size 22.
 */
import Download from 'lucide-react-native/icons/download';
import { icon } from '../drawing';

export default icon(Download, { size: 22 });
