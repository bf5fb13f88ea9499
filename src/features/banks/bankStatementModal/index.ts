export { BankStatementModal } from './BankStatementModal';
