/*
 * Lucide's warning triangle, with `soft` set to 0.14.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { icon } from '../drawing';

export default icon(TriangleAlert, { soft: 0.14 });
