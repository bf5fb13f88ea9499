import { late } from '../../components/pages/screen';

export const routes = {
  PRO: late(() => import('./pro/Pro'), 'Pro'),
  SECONDARY_MARKET_PENDING: late(() => import('./pool/SecondaryMarketPendingList'), 'SecondaryMarketPendingList'),
  SECONDARY_MARKET_HISTORY: late(() => import('./history/SecondaryMarketHistory'), 'SecondaryMarketHistory'),
  INVESTMENT_SELLING: late(() => import('./selling/InvestmentHistorySell'), 'InvestmentHistorySell'),
};
