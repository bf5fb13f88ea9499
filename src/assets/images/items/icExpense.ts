/*
 * Wraps Lucide's banknote with a down arrow; icIncome has the up arrow.
 */
import BanknoteArrowDown from 'lucide-react-native/icons/banknote-arrow-down';
import { icon } from '../drawing';

export default icon(BanknoteArrowDown);
