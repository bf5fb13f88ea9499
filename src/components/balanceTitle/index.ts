export { BalanceTitle } from './BalanceTitle';
