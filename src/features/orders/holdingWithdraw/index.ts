export { HoldingWithdraw, useHold } from './HoldingWithdraw';
