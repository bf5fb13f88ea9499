export { AccountActivityDetailItem } from './AccountActivityDetailItem';
export { AccountActivityDetailItemStyle, AccountActivityDetailStyle } from './AccountActivityDetailStyle';
export { HistoryItemHeader } from './HistoryItemHeader';
export { HistoryItemStyles } from './HistoryItemStyles';
export { NewOrderItem } from './NewOrderItem';
export { Status } from './Status';
export { statusLinks } from './statusLinks';
