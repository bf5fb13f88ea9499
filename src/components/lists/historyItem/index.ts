export { AccountActivityDetailItemStyle, AccountActivityDetailStyle } from './AccountActivityDetailStyle';
export { HistoryItemStyles } from './HistoryItemStyles';
export { NewOrderItem } from './NewOrderItem';
export { Status } from './Status';
