export { CryptoItem } from './CryptoItem';
export { BONUS_COIN } from './interest';
export { CollateralFlex, QOXBalance } from './LiveBalance';
