/*
 * Wraps Lucide's three-node share glyph as a line icon, with no overrides.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { icon } from '../drawing';

export default icon(Share2);
