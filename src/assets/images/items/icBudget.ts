/*
 * Lucide's piggy bank as a line icon, on the defaults of `icon`.
 */
import PiggyBank from 'lucide-react-native/icons/piggy-bank';
import { icon } from '../drawing';

export default icon(PiggyBank);
