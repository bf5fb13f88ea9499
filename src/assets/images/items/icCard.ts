import Wallet from 'lucide-react-native/icons/wallet';
import { icon } from '../drawing';

export default icon(Wallet);
