/*
 * Breaks the income or expenses of a period down by category, as a ring chart and as a list of
 * rows with amount and share. The route's period becomes a date range, the range goes into the
 * query, and the answer feeds the title, the ring and the list alike. Pressing a row opens that
 * category's month-by-month report for the same wallet. Pulling to refresh reloads the same query.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { budgetQuestions, type Direction, useBudgeting } from '../../../api';
import { Images } from '../../../assets/images';
import { Chart, ListEmpty, Shown, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { foldOthers, shareOf, slicesOf, totalOf } from '../money';
import { BudgetHeader } from '../parts/BudgetHeader';
import { PeriodUtils, type ReportPeriod } from '../periods';

interface CashFlowReportParams {
  direction: Direction;
  /** None stands for all wallets. */
  walletId?: number | string;
  /**
   * Only its type and first day are read here; the range is worked out from these two.
   */
  period: ReportPeriod;
}

/** What the income or the expenses of a period were made of. */
export function CashFlowReport({ navigation, route }: ScreenProps<CashFlowReportParams>) {
  const { direction, walletId, period } = route.params;
  const { type, from_date } = period;
  // Derived from the first day and the type together, since the same day can open a month, a
  // quarter or a year: 2024-01-01 begins all three.
  const range = PeriodUtils.getPeriodRange(from_date, type);
  // The type goes along with the range, and a missing `walletId` is passed on as undefined to ask
  // for all wallets.
  const amounts = useBudgeting(budgetQuestions.categoryAmounts({ type, range, wallet: walletId, direction }));
  // Undefined until the amounts arrive, and the title then shows the name alone. The title tests
  // for undefined and not for a falsy value, so that a total of 0 is still written out. The shares
  // in the list are measured against this same total. It is summed from the full rows, while the
  // ring gets them folded by `foldOthers`; the list below has a line for each category.
  const total = amounts.data && totalOf(amounts.data);
  const name = t(`budget.direction.${direction}`);

  return (
    <Wrapper bgImage={false} onRefresh={amounts.reload}>
      <BudgetHeader title={total === undefined ? name : `${name}: ${Utils.formatDollars(total)}`} />
      <View style={BudgetingStyle.page}>
        <Shown of={amounts}>
          {(rows) =>
            rows.length === 0 ? (
              <ListEmpty description="account_activity.empty" />
            ) : (
              <>
                <Chart kind="ring" title={name} height={200} slices={slicesOf(foldOthers(rows))} style={styles.chart} />
                {rows.map((row) => {
                  // Capitalised because JSX takes a lower-case tag for a built-in element. It may
                  // come back empty, and the row then begins with the name. The row's press hands
                  // on `from_date` as the month to open: a period starting on 2024-04-01 opens the
                  // category at '2024-04', even if the period is a whole quarter or year.
                  const Icon = Utils.getCategoryIcon(row.category_code, row.direction);
                  return (
                    <Pressable
                      key={row.category_id}
                      role="button"
                      onPress={() =>
                        navigation.navigate('BUDGETING_REPORT_DETAIL', {
                          category: row,
                          wallet_id: walletId,
                          current: from_date,
                        })
                      }
                      style={({ pressed }) => [styles.row, pressed && BudgetingStyle.pressed]}
                    >
                      {Icon && <Icon width={25} height={25} />}
                      <Text originalValue={row.category_name} numberOfLines={2} style={styles.name} />
                      <Text originalValue={Utils.formatDollars(row.amount)} numberOfLines={1} style={styles.amount} />
                      <View style={styles.share}>
                        <Text
                          originalValue={Utils.formatPercent(shareOf(row.amount, total), 2)}
                          style={styles.percent}
                        />
                        <Images.icArrowRight width={12} height={12} fill={Colors.boulder} />
                      </View>
                    </Pressable>
                  );
                })}
              </>
            )
          }
        </Shown>
      </View>
    </Wrapper>
  );
}

/**
 * `row` wraps and the name asks for at least 70 before it grows, so with little room the share
 * moves to the next line as a block. Its automatic left margin keeps it at the right edge there
 * too.
 */
const styles = StyleSheet.create({
  chart: { marginVertical: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 6,
    columnGap: 7,
    borderBottomWidth: 1,
    borderColor: '#F3F5F6',
  },
  name: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 70,
    fontFamily: fontFamily.primary.medium,
    fontSize: 15,
    lineHeight: 20,
    color: Colors.black,
  },
  amount: { fontFamily: fontFamily.primary.bold, fontSize: 15, color: Colors.black },
  /** Goes below the sum as one where both have no room. */
  share: { flexDirection: 'row', alignItems: 'center', columnGap: 7, marginLeft: 'auto' },
  percent: { minWidth: 47, textAlign: 'right', fontSize: 12, color: '#0052CC' },
});
