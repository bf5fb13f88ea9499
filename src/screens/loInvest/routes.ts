import { late } from '../../components/pages/screen';

export const routes = {
  LO_MANUAL_INVEST: late(() => import('./market/list/LOManualInvest'), 'LOManualInvest'),
  LO_MANUAL_INVEST_DETAIL: late(() => import('./market/detail/LOManualInvestDetail'), 'LOManualInvestDetail'),
  LO_MANUAL_INVEST_CONFIRM: late(() => import('./market/confirm/LOManualInvestConfirm'), 'LOManualInvestConfirm'),
  LO_MANUAL_INVEST_ORIGINATOR_DETAIL: late(
    () => import('./market/originator/LOManualInvestDetailOriginator'),
    'LOManualInvestDetailOriginator',
  ),
  AUTO_INVEST: late(() => import('./plans/LoAutoInvest'), 'LoAutoInvest'),
  AUTO_INVEST_PLAN: late(() => import('./plans/LoAutoInvestPlan'), 'LoAutoInvestPlan'),
  INVESTED_LOANS: late(() => import('./plans/InvestedLoan'), 'InvestedLoan'),
  LO_ASSIGNMENT_AGREEMENT: late(() => import('./documents/LoAssignmentAgreement'), 'LoAssignmentAgreement'),
  ACCOUNT_HISTORY_DETAIL: late(() => import('./history/AccountHistoryDetail'), 'AccountHistoryDetail'),
  BUY_BACK_GUARANTEED_HISTORY: late(() => import('./history/BuyBackGuaranteedHistory'), 'BuyBackGuaranteedHistory'),
  LOAN_PAYMENT_SCHEDULE: late(() => import('./history/LoanPaymentSchedule'), 'LoanPaymentSchedule'),
  SECONDARY_MARKET_LO_HISTORY: late(() => import('./history/SecondaryMarketLoHistory'), 'SecondaryMarketLoHistory'),
};
