/*
 * The chevron of `icArrowNext2` at size 12, with no colour set.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { icon } from '../drawing';

export default icon(ChevronRight, { size: 12, strokeWidth: 2.25 });
