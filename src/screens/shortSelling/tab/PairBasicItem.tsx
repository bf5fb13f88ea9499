import type { ReactNode } from 'react';
import { CryptoItemStyles } from '../../../components';
import { LivePNLText, PNLText, WithMarketPrice } from '../../../features';
import type { CollateralPairOrder } from '../../../tables';
import { ShortSellingCalc, Utils } from '../../../utils';
import { leverageText } from './leverageText';
import { ShortCard } from './ShortCard';

interface OrderProps {
  item: CollateralPairOrder;
  onPress: (item: CollateralPairOrder) => void;
}

/** An order of the simple mode. */
const PairBasicItem = ({ item, onPress, pnl }: OrderProps & { pnl: ReactNode }) => (
  <ShortCard
    time={Utils.formatDate(item.CreatedAt, 'MMM DD YYYY HH:mm:ss A')}
    name={ShortSellingCalc.getPairName(item)}
    icon={ShortSellingCalc.getPairIcon(item)}
    leverage={leverageText(ShortSellingCalc.calculateShortBasicLTV(item))}
    pnl={pnl}
    figures={[
      ['short_selling_history.borrowing_amount', ShortSellingCalc.getBasicBorrowingAmount(item)],
      ['short_selling_history.collateral_amount', ShortSellingCalc.getCollateralAmount(item)],
      ['short_selling_history.interest', ShortSellingCalc.getBasicInterest(item)],
      ['short_selling_history.opening_price', ShortSellingCalc.getBasicPrice(item)],
    ]}
    onPress={() => onPress(item)}
  />
);

/** One that runs, with what it would bring now. */
export const PairBasicRunningItem = ({ item, isFocus, onPress }: OrderProps & { isFocus?: boolean }) => (
  <WithMarketPrice symbol={ShortSellingCalc.getPairStream(item)} enabled={isFocus}>
    <PairBasicItem
      item={item}
      onPress={onPress}
      pnl={
        <LivePNLText
          theme="dark"
          pnlAt={(price) => ShortSellingCalc.getCurrentPNL(item, price)}
          style={CryptoItemStyles.pnlValue}
        />
      }
    />
  </WithMarketPrice>
);

/** One that is over, with what it has brought. */
export const PairBasicClosedItem = ({ item, onPress }: OrderProps) => (
  <PairBasicItem
    item={item}
    onPress={onPress}
    pnl={
      <PNLText
        theme="dark"
        pnl={Utils.collateralAmount(item.PnlCollateralAmount ?? 0)}
        style={CryptoItemStyles.pnlValue}
      />
    }
  />
);
