import { NewOrderItem } from '../../../components';
import type { TextKey } from '../../../i18n';
import type { CollateralPairTransaction } from '../../../tables';
import { ShortSellingCalc, Utils } from '../../../utils';
import type { MovementKind } from './kinds';
import { PositionStyle as styles } from './styles';

type Row = [label: TextKey, value: (movement: CollateralPairTransaction) => string];

const date: Row = ['short_selling_history.created_at', ({ CreatedAt }) => Utils.formatDate(CreatedAt, 'MMM DD, YYYY')];
const amount: Row = ['short_selling_history.borrowing_amount', ShortSellingCalc.getBorrowingAmount];
const fee: Row = ['short_selling_history.fee', ShortSellingCalc.getFee];
const sold: Row = ['short_selling_history.sold_amount', ShortSellingCalc.getSoldAmount];

const rows: Record<MovementKind, Row[]> = {
  PENDING: [date, amount, fee, ['short_selling_history.price', ShortSellingCalc.getPickPrice], sold],
  BORROWING: [date, amount, fee, ['short_selling_history.price', ShortSellingCalc.getBorrowingPrice], sold],
  REPAYMENT: [
    date,
    ['short_selling_history.principle', ShortSellingCalc.getBorrowingAmount],
    ['short_selling_history.interest', ShortSellingCalc.getInterest],
    fee,
    ['short_selling_history.total', ShortSellingCalc.getTotalRepayment],
    sold,
  ],
};

/** A movement in a pair: a short sale, one that waits for its price, or a repayment. */
export const MovementRows = ({ item, kind }: { item: CollateralPairTransaction; kind: MovementKind }) =>
  rows[kind].map(([label, value]) => (
    <NewOrderItem
      key={label}
      horizontal
      label={label}
      value={value(item)}
      containerStyle={styles.row}
      valueStyle={styles.value}
    />
  ));
