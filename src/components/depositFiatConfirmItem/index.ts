export { DepositFiatConfirmItem } from './DepositFiatConfirmItem';
