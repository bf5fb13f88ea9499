import Banknote from 'lucide-react-native/icons/banknote';
import CreditCard from 'lucide-react-native/icons/credit-card';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Landmark from 'lucide-react-native/icons/landmark';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import ListChecks from 'lucide-react-native/icons/list-checks';
import MessageSquareHeart from 'lucide-react-native/icons/message-square-heart';
import Repeat from 'lucide-react-native/icons/repeat';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import { WALLET_TYPES } from '../../../api';
import type { Drawing } from '../../../assets/images';
import { icon } from '../../../assets/images/drawing';

export const icBanks = icon(Landmark);
export const icCategories = icon(LayoutGrid);
export const icDebts = icon(HandCoins);
export const icRecurring = icon(Repeat);
export const icFeedback = icon(MessageSquareHeart);
export const icPickExisting = icon(ListChecks);

const card = icon(CreditCard);
export const WALLET_ICONS: Partial<Record<string, Drawing>> = {
  [WALLET_TYPES.TOTAL]: icon(WalletCards),
  [WALLET_TYPES.CASH]: icon(Banknote),
  [WALLET_TYPES.CREDIT_CARD]: card,
  [WALLET_TYPES.LINKED_BANK]: card,
};
