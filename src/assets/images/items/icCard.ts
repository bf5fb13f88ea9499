/*
 * Lucide's minimal wallet, not a card, with `soft` at 0.14.
 */
import WalletMinimal from 'lucide-react-native/icons/wallet-minimal';
import { icon } from '../drawing';

export default icon(WalletMinimal, { soft: 0.14 });
