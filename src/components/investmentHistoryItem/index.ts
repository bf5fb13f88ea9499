export { InvestmentHistoryItem } from './InvestmentHistoryItem';
