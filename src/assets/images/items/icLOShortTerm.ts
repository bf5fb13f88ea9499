import Hourglass from 'lucide-react-native/icons/hourglass';
import { icon } from '../drawing';

export default icon(Hourglass);
