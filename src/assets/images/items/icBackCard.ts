/*
 * Lucide's credit card, with `soft` set to 0.14.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import { icon } from '../drawing';

export default icon(CreditCard, { soft: 0.14 });
