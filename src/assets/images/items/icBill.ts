/*
 * Lucide's receipt, on the defaults of `icon`.
 */
import Receipt from 'lucide-react-native/icons/receipt';
import { icon } from '../drawing';

export default icon(Receipt);
