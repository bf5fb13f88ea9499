export { checkSize, DepositUploadReceipt } from './DepositUploadReceipt';
