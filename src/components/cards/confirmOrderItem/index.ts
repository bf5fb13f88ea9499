export { NewOrderItem } from '../../lists/historyItem';
export { type ConfirmItem, ConfirmOrderItem } from './ConfirmOrderItem';
export { ConfirmOrderItem1 } from './ConfirmOrderItem1';
