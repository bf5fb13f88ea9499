export { ConfirmOrderItem } from '../confirmOrderItem';
export { ConfirmOrder } from './ConfirmOrder';
export { ConfirmOrderStyle } from './ConfirmOrderStyle';
