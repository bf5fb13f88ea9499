/*
 * Wraps Lucide's car glyph, passing a soft value of 0.14.
 */
import Car from 'lucide-react-native/icons/car';
import { icon } from '../drawing';

export default icon(Car, { soft: 0.14 });
