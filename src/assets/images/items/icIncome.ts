/*
 * Wraps Lucide's banknote with an up arrow; icExpense has the down arrow.
 */
import BanknoteArrowUp from 'lucide-react-native/icons/banknote-arrow-up';
import { icon } from '../drawing';

export default icon(BanknoteArrowUp);
