/*
 * Draws the balances of one period and, below them, a row each for income and spending with its
 * share of the money moved. It keeps no state: the figures come in as a finished report, and a
 * press on a row goes out through onOpen with the direction of that row.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { BudgetSummary, Direction } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { sum } from '../../../utils/decimal';
import { BudgetingStyle } from '../BudgetingStyle';
import { shareOf } from '../money';
import { BalanceItem1 } from '../parts/BalanceItem';

interface ItemProps {
  /** A text key. */
  label: string;
  /**
   * The plain amount; it is turned into dollars only when drawn, so callers must not format it
   * first.
   */
  value: number;
  /**
   * On a scale up to 100, not up to 1, as it is printed with a percent sign and no further
   * conversion: 33.3333 becomes 33.33%.
   */
  percent: number;
  /**
   * Colours the small square and the percentage alike, which ties the two ends of the row
   * together.
   */
  percentColor: string;
  onPress: () => void;
}

/**
 * The whole row is one button. The amount and the share are separate children, so that a narrow
 * row can break between them; the share and its arrow are in one view and move as one.
 */
const Item = ({ label, value, percent, percentColor, onPress }: ItemProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.item, pressed && BudgetingStyle.pressed]}>
    <View style={[styles.square, { backgroundColor: percentColor }]} />
    <Text value={label} style={styles.label} />
    <Text originalValue={Utils.formatDollars(value)} numberOfLines={1} style={styles.value} />
    <View style={styles.share}>
      <Text
        originalValue={`${percent.toFixed(2)}%`}
        numberOfLines={1}
        style={[styles.percent, { color: percentColor }]}
      />
      <Images.icArrowRight width={12} height={12} fill={Colors.boulder} />
    </View>
  </Pressable>
);

interface CashFlowProps {
  balanceReport: BudgetSummary;
  /**
   * Told the direction only. The dashboard adds the wallet and the period before it opens the
   * detailed report, so this component need not know of either.
   */
  onOpen: (direction: Direction) => void;
}

/** What there was, what there is, and what happened in between. */
export function CashFlow({ balanceReport: report, onOpen }: CashFlowProps) {
  // The amounts and dates are taken out because they are used more than once; the three balances
  // are read from the report where they are shown.
  const { from_date, to_date, income_amount, expense_amount } = report;
  // The base of both percentages is income and expense added up, not the difference between them:
  // amounts of 300 and 100 give 400, and each is measured against that. The adding goes through
  // the decimal helper instead of a plain plus, since binary fractions drift, as 0.1 + 0.2 does.
  const whole = sum(income_amount, expense_amount);
  // The names on the left depend on the order of the array on the right, so the two must be
  // changed together. Which description is shown is decided by the raw dates and not by these
  // texts: a report without from_date or to_date gets the second wording.
  const [start_date, end_date] = [from_date, to_date].map((day) => Utils.formatDate(day, 'MMM D, YYYY'));
  return (
    <View>
      <View style={[BudgetingStyle.balanceRow, BudgetingStyle.balanceFirstRow]}>
        <BalanceItem1
          label="budget.opening_balance"
          value={report.previous_balance}
          desc={from_date ? 'budget.opening_balance_desc_1' : 'budget.opening_balance_desc_2'}
          descValues={{ start_date }}
        />
        <BalanceItem1
          label="budget.ending_balance"
          value={report.balance}
          desc={to_date ? 'budget.ending_balance_desc_1' : 'budget.ending_balance_desc_2'}
          descValues={{ end_date }}
        />
      </View>
      <View style={[BudgetingStyle.balanceRow, BudgetingStyle.balanceSecondRow]}>
        <BalanceItem1 label="budget.net_income" value={report.current_balance} desc="budget.net_income_desc" />
      </View>
      <Item
        label="budget.dashboard.income"
        value={income_amount}
        percent={shareOf(income_amount, whole)}
        percentColor="#00875A"
        onPress={() => onOpen('income')}
      />
      <Item
        label="budget.dashboard.spent"
        value={expense_amount}
        percent={shareOf(expense_amount, whole)}
        percentColor="#DE350B"
        onPress={() => onOpen('expense')}
      />
    </View>
  );
}

/**
 * The label grows to fill the free width and pushes the amount to the right. The row has a minimum
 * height and no fixed one, so it can get taller when its parts wrap.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 50,
    borderBottomWidth: 1,
    borderColor: '#F3F5F6',
  },
  square: { width: 10, height: 10, borderRadius: 2 },
  label: { flexGrow: 1, fontFamily: fontFamily.primary.medium, fontSize: 15, color: Colors.black },
  value: { fontFamily: fontFamily.primary.bold, fontSize: 15, color: Colors.black },
  /** Goes below the sum as one where letters are large. */
  share: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  percent: { minWidth: 60, textAlign: 'right', marginRight: 8, fontFamily: fontFamily.primary.medium, fontSize: 13 },
});
