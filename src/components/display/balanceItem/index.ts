export { BalanceItem } from './BalanceItem';
