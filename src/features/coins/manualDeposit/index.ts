export { CryptoManualDepositContainer } from './CryptoManualDepositContainer';
