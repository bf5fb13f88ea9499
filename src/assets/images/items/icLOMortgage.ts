import House from 'lucide-react-native/icons/house';
import { icon } from '../drawing';

export default icon(House);
