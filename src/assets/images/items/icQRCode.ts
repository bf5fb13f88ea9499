/*
 * Wraps Lucide's QR code glyph; it is a symbol, not scannable data.
 */
import QrCode from 'lucide-react-native/icons/qr-code';
import { icon } from '../drawing';

export default icon(QrCode);
