import { askToConfirm } from '../parts/useSaving';

/** Whether the platform may look into a bank account. */
export const askToLinkWallet = () => askToConfirm({ des: 'budget.wallet.confirm_link_wallet', cancelable: false });
