export { OverviewHistoryItem, OverviewHistoryItemStyle, OverviewHistoryStyle } from './OverviewHistoryItem';
