export { logGiftCards } from './log';
export { VoucherGiftCards } from './VoucherGiftCards';
