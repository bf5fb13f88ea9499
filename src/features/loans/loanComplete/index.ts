export { LoanComplete } from './LoanComplete';
