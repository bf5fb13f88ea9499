import { askAlert } from '../../../components';

/** Whether the platform may look into a bank account. */
export const mayBecomeWallet = async () => {
  const answer = await askAlert({
    title: '',
    des: 'budget.wallet.confirm_link_wallet',
    buttons: [{ text: 'common.button.cancel', style: 'cancel' }, { text: 'common.button.confirm' }],
    cancelable: false,
    status: 'info',
  });
  return answer === 1;
};
