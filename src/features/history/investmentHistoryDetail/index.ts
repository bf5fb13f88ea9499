export { InvestHistoryStyle, MatchedItemStyle } from './InvestHistoryStyle';
export { InvestmentHistoryDetail } from './InvestmentHistoryDetail';
export { InvestmentHistoryReInvest, ReInvestOptions } from './InvestmentHistoryReInvest';
export { MatchedInvestItem } from './MatchedInvestItem';
export { sellTerm } from './sellTerm';
