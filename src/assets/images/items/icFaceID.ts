/*
 * Wraps Lucide's face scan at 72 with 1.25 strokes, like icTouchID.
 */
import ScanFace from 'lucide-react-native/icons/scan-face';
import { icon } from '../drawing';

export default icon(ScanFace, { size: 72, strokeWidth: 1.25 });
