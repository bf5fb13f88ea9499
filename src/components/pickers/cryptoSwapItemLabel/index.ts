export { CryptoSwapItemLabel } from './CryptoSwapItemLabel';
