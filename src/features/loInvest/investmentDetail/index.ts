export {
  AccountHistoryDetailBuyBackGuaranteed,
  type InvestmentDetailHandle,
} from './AccountHistoryDetailBuyBackGuaranteed';
export { RenderItem } from './RenderItem';
