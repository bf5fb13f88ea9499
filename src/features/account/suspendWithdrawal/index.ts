export { SuspendWithdrawal } from './SuspendWithdrawal';
