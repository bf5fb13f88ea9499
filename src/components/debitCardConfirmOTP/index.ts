export { DebitCardConfirmOTP } from './DebitCardConfirmOTP';
