/*
 * Lucide's phone with an outgoing arrow, at size 18.
 */
import PhoneOutgoing from 'lucide-react-native/icons/phone-outgoing';
import { icon } from '../drawing';

export default icon(PhoneOutgoing, { size: 18 });
