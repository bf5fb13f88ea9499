import { late } from '../../components/pages/screen';

export const routes = {
  INVEST: late(() => import('./lend/Invest'), 'Invest'),
  INVEST_CONFIRMATION: late(() => import('./confirm/InvestConfirmation'), 'InvestConfirmation'),
  INVEST_CONFIRM_CRYPTO: late(() => import('./payment/InvestConfirmationCrypto'), 'InvestConfirmationCrypto'),
  INVEST_CONFIRM_FIAT: late(() => import('./payment/InvestConfirmationFiat'), 'InvestConfirmationFiat'),
  INVESTMENT_HISTORY: late(() => import('./history/InvestmentHistory'), 'InvestmentHistory'),
  PERIODIC_INVESTMENT_CALCULATOR: late(() => import('./plans/CreateInvestmentPlan'), 'CreateInvestmentPlan'),
  PERIODIC_INVESTMENT_RESULT: late(() => import('./plans/InvestmentPlanDetail'), 'InvestmentPlanDetail'),
  PERIODIC_INVESTMENT_LIST: late(() => import('./plans/PeriodicInvestmentList'), 'PeriodicInvestmentList'),
  PERIODIC_INVESTMENT_HISTORY: late(() => import('./plans/PeriodicInvestmentHistory'), 'PeriodicInvestmentHistory'),
  COMPOUND_INTEREST_CALCULATOR: late(() => import('./plans/CompoundInterestCalculator'), 'CompoundInterestCalculator'),
};
