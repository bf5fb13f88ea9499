export { WrapSuspendWithdrawalEmail } from './WrapSuspendWithdrawalEmail';
