export { ConfirmOrderItem } from '../../../components/cards/confirmOrderItem';
export { ConfirmOrder } from './ConfirmOrder';
export { ConfirmOrderStyle } from './ConfirmOrderStyle';
