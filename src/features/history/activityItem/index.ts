export { AccountActivityDetailItem } from './AccountActivityDetailItem';
export { HistoryItemHeader } from './HistoryItemHeader';
export { statusLinks } from './statusLinks';
