import { late } from '../../components/pages/screen';

export const routes = {
  WITHDRAW: late(() => import('./menu/Withdraw'), 'Withdraw'),
  WITHDRAW_FIAT_CONFIRM: late(() => import('./fiat/WithdrawFiatConfirm'), 'WithdrawFiatConfirm'),
  WITHDRAW_FIAT_COMPLETE: late(() => import('./fiat/WithdrawFiatComplete'), 'WithdrawFiatComplete'),
};
