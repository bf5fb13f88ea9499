export { NewOrderItem } from '../historyItem';
export { type ConfirmItem, ConfirmOrderItem } from './ConfirmOrderItem';
export { ConfirmOrderItem1 } from './ConfirmOrderItem1';
