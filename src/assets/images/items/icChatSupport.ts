/*
 * Wraps Lucide's dotted message bubble, passing a soft value of 0.14.
 */
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import { icon } from '../drawing';

export default icon(MessageCircleMore, { soft: 0.14 });
