import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../../components';
import { Colors, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { decimal } from '../../../utils/decimal';
import { useCryptoFuturesCoinBinance, useGivenPrice } from '../livePrice';

/** Green and red that can be read on a light and on a dark ground. */
const shades = {
  light: {
    up: readable(Colors.oceanGreen1),
    down: readable(Colors.alizarinCrimson),
    gain: readable(Colors.greenHaze),
    loss: readable(Colors.persianRed),
    none: Colors.black,
  },
  dark: { up: Colors.oceanGreen1, down: '#F0616F', gain: Colors.greenHaze, loss: '#E8705F', none: Colors.white },
};
type Theme = keyof typeof shades;

interface CryptoFuturesCoinBinanceProps {
  /** Such as "BTCUSDT". */
  coin: string | undefined;
  /** How many coins. */
  amount?: number;
  style?: StyleProp<TextStyle>;
  theme?: Theme;
}

/** What so many coins are worth right now. */
export function CryptoFuturesCoinBinance({ coin, amount = 1, style, theme = 'light' }: CryptoFuturesCoinBinanceProps) {
  const { price, previous } = useCryptoFuturesCoinBinance(coin);
  const { up, down, none } = shades[theme];
  const color = previous > price ? down : previous < price ? up : none;
  const worth = Utils.formatAmountCoin(decimal(amount).times(price));
  return <Text originalValue={`${worth} USD`} numberOfLines={1} adjustsFontSizeToFit style={[{ color }, style]} />;
}

interface MarketPriceTextProps {
  price: number | undefined;
  /** The one before. */
  oldPrice: number | undefined;
  style?: StyleProp<TextStyle>;
  /** While either of them is unknown. */
  zeroColor?: string;
  theme?: Theme;
}

/** A price, in the colour of its last move. */
export function MarketPriceText(props: MarketPriceTextProps) {
  const { price, oldPrice, style, theme = 'light' } = props;
  const { up, down, none } = shades[theme];
  const { zeroColor = none } = props;
  const move = Number(price) - Number(oldPrice);
  const color = Number.isNaN(move) ? zeroColor : move > 0 ? up : down;
  return <Text originalValue={`${Utils.formatAmountCoin(price)} USD`} style={[{ color }, style]} />;
}

interface PNLTextProps {
  /** Dollars. */
  pnl: number;
  style?: StyleProp<TextStyle>;
  zeroColor?: string;
  theme?: Theme;
}

/** A gain or a loss. */
export function PNLText({ pnl, style, theme = 'light', zeroColor = shades[theme].none }: PNLTextProps) {
  const { gain, loss } = shades[theme];
  const size = Utils.formatMoneyByLocale(Math.abs(pnl));
  const sign = size === '0' ? '' : pnl > 0 ? '+' : '-';
  const color = { '+': gain, '-': loss, '': zeroColor }[sign];
  return (
    <Text originalValue={`${sign}${size} USD`} numberOfLines={1} adjustsFontSizeToFit style={[{ color }, style]} />
  );
}

interface LivePriceTextProps {
  /** Stands there until somebody knows the price. */
  unknown?: string;
  style?: StyleProp<TextStyle>;
  theme?: Theme;
}

/** The price of the `WithMarketPrice` around. */
export function LivePriceText({ unknown, style, theme = 'light' }: LivePriceTextProps) {
  const { price, previous } = useGivenPrice();
  if (price) return <MarketPriceText price={price} oldPrice={previous} style={style} theme={theme} />;
  return unknown && <Text originalValue={unknown} style={[{ color: shades[theme].none }, style]} />;
}

interface LivePNLTextProps extends Omit<PNLTextProps, 'pnl'> {
  /** The dollars that there would be at a price. */
  pnlAt: (price: number) => number;
}

/** A gain or a loss at the price of the `WithMarketPrice` around. Without a price nobody knows it. */
export function LivePNLText({ pnlAt, ...look }: LivePNLTextProps) {
  const { price } = useGivenPrice();
  const pnl = pnlAt(price);
  if (price && Number.isFinite(pnl)) return <PNLText pnl={pnl} {...look} />;
  return <Text originalValue="---" style={[{ color: shades[look.theme ?? 'light'].none }, look.style]} />;
}
