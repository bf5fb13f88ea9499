/*
 * Lists the largest categories with their amounts and draws the same entries as a ring below. The
 * rows are folded once and that result feeds both the list and the chart, so the two agree.
 */
import { StyleSheet, View } from 'react-native';
import type { CategoryAmount } from '../../../api';
import { Chart, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { foldOthers, slicesOf } from '../money';
import { EmptyList } from '../parts/EmptyList';

interface TopCategoriesProps {
  /**
   * Expected in the order in which they should appear, as nothing here sorts them; the dashboard
   * passes them largest first, with income and spending mixed.
   */
  topCategories: CategoryAmount[];
  /** A bank is still to tell of its transactions. */
  isProcessing?: boolean;
}

/** Where most of the money came from and went to. */
export function TopCategories({ topCategories, isProcessing }: TopCategoriesProps) {
  const shown = foldOthers(topCategories);
  // Checked after folding, on the very list that would be drawn. Returning here also leaves out
  // the chart, and the flag lets the empty view take a running import into account.
  if (shown.length === 0) return <EmptyList isProcessing={isProcessing} />;
  return (
    <>
      <View style={styles.rows}>
        {shown.map(({ category_name, category_code, direction, amount }, at) => {
          // Direction goes along with the code, since both are needed to find the icon. A category
          // without one keeps its row, only without the picture.
          const Icon = Utils.getCategoryIcon(category_code, direction);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a category can earn and cost
            <View key={at} style={styles.row}>
              {Icon && <Icon width={20} height={20} />}
              <Text originalValue={Utils.formatDollars(amount)} numberOfLines={1} style={styles.amount} />
              <Text originalValue={category_name} numberOfLines={1} style={styles.name} />
            </View>
          );
        })}
      </View>
      <Chart kind="ring" title="budget.dashboard.top_category" slices={slicesOf(shown)} style={styles.chart} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  amount: { fontFamily: fontFamily.primary.bold, fontSize: 15, color: Colors.black },
  name: { flex: 1, fontSize: 14, color: '#58667E' },
  chart: { marginTop: 20 },
});
