/*
 * Wraps Lucide's magnifying glass as an icon of size 20.
 */
import Search from 'lucide-react-native/icons/search';
import { icon } from '../drawing';

export default icon(Search, { size: 20 });
