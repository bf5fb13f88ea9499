/*
 * Wraps Lucide's receipt with text, passing a soft value of 0.14.
 */
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { icon } from '../drawing';

export default icon(ReceiptText, { soft: 0.14 });
