export { DepositUploadReceipt } from './DepositUploadReceipt';
