/*
 * Wraps Lucide's workflow glyph of linked boxes, with no overrides.
 */
import Workflow from 'lucide-react-native/icons/workflow';
import { icon } from '../drawing';

export default icon(Workflow);
