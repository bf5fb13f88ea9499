import { late, type ScreenTable } from '../../components/screen';

const DepositFiat = late(() => import('./deposit/DepositFiat'), 'DepositFiat');

export const routes: ScreenTable = {
  DEPOSIT_FIAT: DepositFiat,
  FLEX: DepositFiat,
  ENTER_NEW_BANK: late(() => import('./banks/InternationalBankAdd'), 'InternationalBankAdd'),
  INVEST_CONFIRM_USD: late(() => import('./order/InvestConfirmationUsd'), 'InvestConfirmationUsd'),
  PROFILE: late(() => import('./banks/Profile'), 'Profile'),
};
