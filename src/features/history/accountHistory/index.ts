export { AccountHistory, type AccountHistoryHandle, type AccountHistoryProps } from './AccountHistory';
export { AccountHistoryItem } from './AccountHistoryItem';
export { AccountHistoryList, type AccountHistoryListHandle } from './AccountHistoryList';
export { AccountHistoryStyle, CommonStyles, HistoryListStyle, InvestmentItemStyles } from './AccountHistoryStyle';
export type { DatedRow } from './sections';
export type { HistoryCardProps, HistoryColumn, HistoryRoute } from './types';
