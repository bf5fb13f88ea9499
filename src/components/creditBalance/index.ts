export { CreditBalance } from './CreditBalance';
