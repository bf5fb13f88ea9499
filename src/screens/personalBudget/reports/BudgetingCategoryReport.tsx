/*
 * Shows one category's transactions as a bar per month, with the chosen month's transactions
 * listed below. A single query brings the rows of the category, without a period; grouping them by
 * month yields both the bars and the list, so choosing a bar needs no new request. The chosen
 * month is kept as a 'YYYY-MM' key and turned into a position on each render. The sum above the
 * bars covers all the loaded rows, not just the chosen month.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { budgetQuestions } from '../../../api';
import { Chart, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { totalOf } from '../money';
import { BudgetHeader } from '../parts/BudgetHeader';
import { TransactionList, useTransactions } from '../parts/TransactionList';
import { type Day, today } from '../periods';
import { dayOf, oldestFirst, type ReportCategory, sectionsBy } from '../records';
import { ChartPanel } from './ChartPanel';

interface BudgetingCategoryReportParams {
  category: ReportCategory;
  /** None stands for all wallets. */
  wallet_id?: number | string;
  /** A day of the month that is shown first: today's when nothing is said. */
  current?: Day;
}

/** What a category came to, month by month, and the transactions of one of them. */
export function BudgetingCategoryReport({ route }: ScreenProps<BudgetingCategoryReportParams>) {
  const { category, wallet_id, current } = route.params;
  const { category_id, category_name } = category;
  const { pages, rows } = useTransactions(budgetQuestions.allTransactions({ wallet_id, category_id }));
  // The first seven characters of a day are its month: '2024-03-15' goes under '2024-03'. Sorting
  // before grouping puts the oldest month first, so the bars run forward in time from left to
  // right. The list wants the opposite order and reverses a copy, because `reverse` works in place
  // and would otherwise turn the section's own data around.
  const months = sectionsBy(oldestFirst(rows ?? []), ({ transaction_at }) => dayOf(transaction_at).slice(0, 7));
  // Holds the month's key and not its position: when more rows arrive and older months come in
  // front, the same month stays chosen.
  const [chosen, setChosen] = useState((current ?? today()).slice(0, 7));
  // `findIndex` gives -1 for a month without transactions, and also while nothing has loaded.
  // Raising that to 0 falls back to the oldest month; with no months at all, `months[0]` is
  // undefined and the list gets an empty array.
  const selected = Math.max(
    months.findIndex(({ title }) => title === chosen),
    0,
  );

  return (
    <Wrapper bgImage={false} scrollEnabled={false}>
      <BudgetHeader title={category_name} />
      <TransactionList
        pages={pages}
        data={[...(months[selected]?.data ?? [])].reverse()}
        header={
          <View style={styles.header}>
            {rows && (
              <ChartPanel caption={category_name}>
                <Text
                  originalValue={Utils.formatDollars(totalOf(rows))}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={styles.total}
                />
                {months.length > 0 && (
                  <Chart
                    kind="bars"
                    title={category_name}
                    hasValues
                    visible={5}
                    labels={months.map(({ title }) => Utils.formatDate(title, 'MMM YYYY'))}
                    sets={[{ label: category_name, color: '#00875A', values: months.map(({ data }) => totalOf(data)) }]}
                    selected={selected}
                    onSelect={(position) => setChosen(months[position]?.title ?? chosen)}
                  />
                )}
              </ChartPanel>
            )}
          </View>
        }
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 20 },
  total: {
    marginVertical: 6,
    textAlign: 'center',
    fontFamily: fontFamily.primary.bold,
    fontSize: 22,
    color: Colors.black,
  },
});
