export { type CoinRecord, ItemCrypto } from './ItemCrypto';
