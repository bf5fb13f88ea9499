export { type KnownPrices, usePairPrices } from './usePairPrices';
