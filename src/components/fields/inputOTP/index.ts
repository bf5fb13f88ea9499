export { InputOTP, type InputOTPHandle } from './InputOTP';
