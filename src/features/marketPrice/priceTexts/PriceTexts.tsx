import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../../components';
import { Colors, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { decimal } from '../../../utils/decimal';
import { useCryptoFuturesCoinBinance } from '../livePrice';

const up = readable(Colors.oceanGreen1);
const down = readable(Colors.alizarinCrimson);
const gain = readable(Colors.greenHaze);
const loss = readable(Colors.persianRed);

interface CryptoFuturesCoinBinanceProps {
  /** Such as "BTCUSDT". */
  coin: string | undefined;
  /** How many coins. */
  amount?: number;
  style?: StyleProp<TextStyle>;
}

/** What so many coins are worth right now. */
export function CryptoFuturesCoinBinance({ coin, amount = 1, style }: CryptoFuturesCoinBinanceProps) {
  const { price, previous } = useCryptoFuturesCoinBinance(coin);
  const color = previous > price ? down : previous < price ? up : Colors.black;
  const worth = Utils.formatAmountCoin(decimal(amount).times(price));
  return <Text originalValue={`${worth} USD`} style={[{ color }, style]} />;
}

interface MarketPriceTextProps {
  price: number | undefined;
  /** The one before. */
  oldPrice: number | undefined;
  style?: StyleProp<TextStyle>;
  /** While either of them is unknown. */
  zeroColor?: string;
}

/** A price, in the colour of its last move. */
export function MarketPriceText({ price, oldPrice, style, zeroColor = Colors.black }: MarketPriceTextProps) {
  const move = Number(price) - Number(oldPrice);
  const color = Number.isNaN(move) ? zeroColor : move > 0 ? up : down;
  return <Text originalValue={`${Utils.formatAmountCoin(price)} USD`} style={[{ color }, style]} />;
}

interface PNLTextProps {
  /** Dollars. */
  pnl: number;
  style?: StyleProp<TextStyle>;
  zeroColor?: string;
}

/** A gain or a loss. */
export function PNLText({ pnl, style, zeroColor = Colors.black }: PNLTextProps) {
  const size = Utils.formatMoneyByLocale(Math.abs(pnl));
  const sign = size === '0' ? '' : pnl > 0 ? '+' : '-';
  const color = { '+': gain, '-': loss, '': zeroColor }[sign];
  return <Text originalValue={`${sign}${size} USD`} numberOfLines={1} style={[{ color }, style]} />;
}
