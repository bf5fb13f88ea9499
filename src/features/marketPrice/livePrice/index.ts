export { useGivenPrice, WithMarketPrice } from './GivenPrice';
export { MarketPriceCache } from './marketPriceCache';
export type { LivePrice } from './priceFeed';
export { useCryptoFuturesCoinBinance, useMarketPrice } from './useLivePrice';
