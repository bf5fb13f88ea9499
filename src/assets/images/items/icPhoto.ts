/*
 * Wraps Lucide's picture glyph; Image here is not React Native's component.
 */
import Image from 'lucide-react-native/icons/image';
import { icon } from '../drawing';

export default icon(Image);
