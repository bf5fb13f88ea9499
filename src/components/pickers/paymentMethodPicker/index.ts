export { PaymentMethodPicker } from './PaymentMethodPicker';
