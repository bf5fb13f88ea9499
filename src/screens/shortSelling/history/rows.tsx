import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { HistoryItemStyles, Text } from '../../../components';
import type { CollateralPairOrder, CollateralPairTransaction, PairInterest } from '../../../tables';
import { Colors } from '../../../theme';
import { ShortSellingCalc, Utils } from '../../../utils';

interface RowProps {
  title?: string;
  label: string;
  /** A day, or a moment. */
  date?: string;
  children: ReactNode;
  onPress?: () => void;
}

function Row({ title, label, date, children, onPress }: RowProps) {
  const content = (
    <>
      <View style={styles.left}>
        {title && <Text originalValue={title} style={HistoryItemStyles.itemTitle} />}
        <Text originalValue={label} numberOfLines={1} adjustsFontSizeToFit style={HistoryItemStyles.itemLabel} />
        <Text originalValue={ShortSellingCalc.getCreatedDate(date)} style={HistoryItemStyles.itemDate} />
      </View>
      <View style={styles.right}>{children}</View>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      {content}
    </Pressable>
  );
}

const Rate = ({ value }: { value: string }) => (
  <View style={[HistoryItemStyles.itemRateView, styles.rate]}>
    <Text originalValue={value} style={HistoryItemStyles.itemRate} />
  </View>
);

interface MovementRowProps {
  item: CollateralPairTransaction;
  onPress?: () => void;
}

/** A short sale, or one that waits for its price. */
export const BorrowingItem = ({ item, onPress }: MovementRowProps) => (
  <Row
    title={ShortSellingCalc.getPairName(item)}
    label={ShortSellingCalc.getBorrowingAmount(item)}
    date={item.CreatedAt}
    onPress={onPress}
  >
    <Rate value={ShortSellingCalc.getInterestRate(item)} />
  </Row>
);

export const RepaymentItem = ({ item, onPress }: MovementRowProps) => (
  <Row
    title={ShortSellingCalc.getPairName(item)}
    label={ShortSellingCalc.getTotalRepayment(item)}
    date={item.CreatedAt}
    onPress={onPress}
  >
    <Rate value={ShortSellingCalc.getInterestRate(item)} />
  </Row>
);

/** Dollars into a pair, or out of it. */
export const TransferItem = ({ item }: MovementRowProps) => (
  <Row title={ShortSellingCalc.getPairName(item)} label={ShortSellingCalc.getSoldAmount(item)} date={item.CreatedAt}>
    <View style={styles.way}>
      <Text originalValue={ShortSellingCalc.getTransferFrom(item)} style={styles.end} />
      <Images.icArrowNext width={10} height={10} fill={Colors.fuscousGray} />
      <Text originalValue={ShortSellingCalc.getTransferTo(item)} style={styles.end} />
    </View>
  </Row>
);

/** The interest of a day. */
export const InterestItem = ({ item }: { item: PairInterest }) => (
  <Row label={`${item.BorrowCollateralSymbol}${item.CollateralSymbol}`} date={item.Date}>
    <Text
      originalValue={`${Utils.formatCollateralAmountDisplay(item.InterestAmount, 8)} ${item.BorrowCollateralSymbol}`}
      style={styles.end}
    />
  </Row>
);

/** A simple order. */
export const BorrowedItem = ({ item, onPress }: { item: CollateralPairOrder; onPress: () => void }) => (
  <Row
    title={ShortSellingCalc.getPairName(item)}
    label={ShortSellingCalc.getBasicBorrowingAmount(item)}
    date={item.CreatedAt}
    onPress={onPress}
  >
    <Rate value={ShortSellingCalc.getBasicInterestRate(item)} />
  </Row>
);

const styles = StyleSheet.create({
  /** What doesn't fit beside the texts stands below them. */
  row: { ...HistoryItemStyles.itemContainer, flexWrap: 'wrap', columnGap: 8, rowGap: 6 },
  left: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  pressed: { backgroundColor: Colors.wildSand },
  right: { alignItems: 'flex-end' },
  rate: { paddingHorizontal: 8 },
  /** On two lines, so that the date has room for one. */
  way: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 6,
    maxWidth: 106,
  },
  end: { ...HistoryItemStyles.itemDate, color: Colors.black },
});
