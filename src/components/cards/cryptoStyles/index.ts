export { CryptoItemStyles, CryptoStyles } from './CryptoStyles';
export { DepositStableCoinStyle } from './DepositStableCoinStyle';
