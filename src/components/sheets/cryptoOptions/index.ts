export { CryptoOptions } from './CryptoOptions';
