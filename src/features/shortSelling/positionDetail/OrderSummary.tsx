import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NewOrderItem, OverviewHistoryItem } from '../../../components';
import type { CollateralPairOrder } from '../../../tables';
import { ShortSellingCalc, Utils } from '../../../utils';
import { PositionStyle as styles } from './styles';

interface OrderSummaryProps {
  order: CollateralPairOrder;
  /** Its profit or loss, ready to be drawn. */
  pnl: ReactNode;
}

const rows = [
  ['created_at', ({ CreatedAt }: CollateralPairOrder) => Utils.formatDate(CreatedAt, 'MMM DD, YYYY')],
  ['borrowing_amount', ShortSellingCalc.getBasicBorrowingAmount],
  ['interest', ShortSellingCalc.getBasicInterest],
  ['fee', ShortSellingCalc.getBasicFee],
  ['collateral_rate', ShortSellingCalc.getCollateralRate],
  ['collateral_amount', ShortSellingCalc.getCollateralAmount],
  ['opening_price', ShortSellingCalc.getBasicPrice],
] as const;

/** A simple order, as it stands or as it ended. */
export const OrderSummary = ({ order, pnl }: OrderSummaryProps) => (
  <View>
    <View style={styles.tiles}>
      <OverviewHistoryItem containerStyle={styles.tile} label="short_selling_history.pnl_amount" value={pnl} />
      <OverviewHistoryItem
        containerStyle={styles.tile}
        label="short_selling_history.collateral_balance"
        value={ShortSellingCalc.getCollateralBalance(order)}
      />
    </View>
    <View style={styles.tiles}>
      <OverviewHistoryItem
        containerStyle={styles.tile}
        label="short_selling_history.take_profit"
        value={ShortSellingCalc.getProfitPrice(order)}
      />
      <OverviewHistoryItem
        containerStyle={styles.tile}
        label="short_selling_history.stop_loss"
        value={ShortSellingCalc.getStopPrice(order)}
      />
    </View>
    {rows.map(([name, value]) => (
      <NewOrderItem
        key={name}
        horizontal
        label={`short_selling_history.${name}`}
        value={value(order)}
        containerStyle={styles.row}
        valueStyle={styles.value}
      />
    ))}
  </View>
);
