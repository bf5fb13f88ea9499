import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { icon } from '../drawing';

export default icon(MessagesSquare);
