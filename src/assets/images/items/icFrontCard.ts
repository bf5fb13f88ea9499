/*
 * Wraps Lucide's ID card glyph, passing a soft value of 0.14.
 */
import IdCard from 'lucide-react-native/icons/id-card';
import { icon } from '../drawing';

export default icon(IdCard, { soft: 0.14 });
