/*
 * Wraps Lucide's fingerprint at 72 with 1.25 strokes, like icFaceID.
 */
import Fingerprint from 'lucide-react-native/icons/fingerprint-pattern';
import { icon } from '../drawing';

export default icon(Fingerprint, { size: 72, strokeWidth: 1.25 });
