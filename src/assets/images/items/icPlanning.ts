import Target from 'lucide-react-native/icons/target';
import { icon } from '../drawing';

export default icon(Target);
