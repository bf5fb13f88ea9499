import { isMeant } from '../parts/useSaving';

/** Whether the platform may look into a bank account. */
export const mayBecomeWallet = () => isMeant({ des: 'budget.wallet.confirm_link_wallet', cancelable: false });
