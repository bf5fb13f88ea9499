import { Text } from '../../../components';
import type { CollateralPairOrder } from '../../../tables';
import { ShortSellingCalc } from '../../../utils';
import { useMarketPrice } from '../../marketPrice/livePrice';
import { MarketPriceText, PNLText } from '../../marketPrice/priceTexts';
import { PositionStyle as styles } from './styles';

// Each of these is drawn again at every tick, and nothing around it.

const Unknown = () => <Text originalValue="---" style={[styles.bold, styles.unknown]} />;

export const streamOf = (order: CollateralPairOrder) => `${order.BorrowCollateral.Symbol}USDT`;

/** What the order would gain now. */
export function LivePnL({ order }: { order: CollateralPairOrder }) {
  const { price } = useMarketPrice(streamOf(order));
  const pnl = ShortSellingCalc.getCurrentPNL(order, price);
  return price > 0 && Number.isFinite(pnl) ? <PNLText pnl={pnl} style={styles.bold} /> : <Unknown />;
}

export function CurrentPrice({ order }: { order: CollateralPairOrder }) {
  const { price, previous } = useMarketPrice(streamOf(order));
  return price > 0 ? <MarketPriceText price={price} oldPrice={previous} style={styles.bold} /> : <Unknown />;
}
