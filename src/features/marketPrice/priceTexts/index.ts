export { CryptoFuturesCoinBinance, MarketPriceText, PNLText } from './PriceTexts';
