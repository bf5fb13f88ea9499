export { type ConfirmedShort, ShortSellingConfirm } from './ShortSellingConfirm';
