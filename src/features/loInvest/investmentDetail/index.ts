export {
  AccountHistoryDetailBuyBackGuaranteed,
  type InvestmentDetailHandle,
} from './AccountHistoryDetailBuyBackGuaranteed';
export { FROM_LO_HISTORY } from './LoanFacts';
export { RenderItem } from './RenderItem';
