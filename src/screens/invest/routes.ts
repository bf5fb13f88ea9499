import { late, type ScreenTable } from '../../components/screen';

export const routes: ScreenTable = {
  INVEST: late(() => import('./lend/Invest'), 'Invest'),
  INVEST_CONFIRMATION: late(() => import('./confirm/InvestConfirmation'), 'InvestConfirmation'),
  INVEST_CONFIRM_CRYPTO: late(() => import('./payment/InvestConfirmationCrypto'), 'InvestConfirmationCrypto'),
  INVEST_CONFIRM_FIAT: late(() => import('./payment/InvestConfirmationFiat'), 'InvestConfirmationFiat'),
  INVESTMENT_HISTORY: late(() => import('./history/InvestmentHistory'), 'InvestmentHistory'),
};
