import { late } from '../../components/pages/screen';

export const routes = {
  WITHDRAWAL_ADDRESS_LIST: late(() => import('./addressBook/AddressBook'), 'AddressBook'),
  /** Shown inside other screens; nothing opens it by itself. */
  SAVE_WALLET_ADDRESS: late(() => import('../../features/coins/saveWalletAddress'), 'SaveWalletAddress'),
};
