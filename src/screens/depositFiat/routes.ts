/*
 * Two route names share one deposit screen; a screen's module is imported when its loader runs.
 */
import { late } from '../../components/pages/screen';

const DepositFiat = late(() => import('./deposit/DepositFiat'), 'DepositFiat');

export const routes = {
  DEPOSIT_FIAT: DepositFiat,
  FLEX: DepositFiat,
  INVEST_CONFIRM_USD: late(() => import('./order/InvestConfirmationUsd'), 'InvestConfirmationUsd'),
};
