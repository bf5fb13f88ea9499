/*
 * Wraps Lucide's fast-forward double arrow as an icon, with no overrides.
 */
import FastForward from 'lucide-react-native/icons/fast-forward';
import { icon } from '../drawing';

export default icon(FastForward);
