/*
 * Lucide's down arrow, with a shaft, unlike the chevron in `icArrowDown`.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import { icon } from '../drawing';

export default icon(ArrowDown);
