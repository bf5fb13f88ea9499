export { CryptoFuturesCoinBinance, LivePNLText, LivePriceText, MarketPriceText, PNLText } from './PriceTexts';
