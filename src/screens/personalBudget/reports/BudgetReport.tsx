/*
 * Charts planned against spent amounts per category for a single month and lets the user walk from
 * month to month. The month is worked out on every render from `shown`, or from today while
 * `shown` is unset, and it feeds the header text, the query and the next step. A step changes only
 * `shown`; the new month then leads to a new query, whose rows reach the chart through `Shown`. An
 * empty list gets a notice in place of a chart.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { budgetQuestions, useBudgeting } from '../../../api';
import { Chart, ListEmpty, Shown, Wrapper } from '../../../components';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetHeader } from '../parts/BudgetHeader';
import { useToday } from '../parts/useToday';
import { type Day, spanOf } from '../periods';
import { CalendarHeader } from './CalendarHeader';

/** What was planned for each category of a month, and what was spent. */
export function BudgetReport() {
  const now = useToday();
  // Stays undefined until the first step, so an untouched report follows `now` into a new month.
  // After a step it holds a fixed day and no longer moves with the clock.
  const [shown, setShown] = useState<Day>();
  const month = spanOf(shown ?? now, 'month');
  const results = useBudgeting(budgetQuestions.results(month));
  // Counts from the month on screen, not from today, so two presses of previous go back two
  // months. Seen from March 2024, -1 stores the first day of February and 1 that of April.
  const step = (away: number) => setShown(spanOf(month.from_date, 'month', away).from_date);

  return (
    <Wrapper bgImage={false} theme="dark">
      <BudgetHeader title="budget.budget.report" isDark />
      <CalendarHeader
        monthText={Utils.formatDate(month.from_date, 'MMMM YYYY')}
        onPrev={() => step(-1)}
        onNext={() => step(1)}
      />
      <View style={styles.panel}>
        <Shown of={results} theme="dark">
          {(rows) =>
            rows.length === 0 ? (
              <ListEmpty description="account_activity.empty" theme="dark" />
            ) : (
              <Chart
                kind="rows"
                theme="dark"
                title="budget.budget.report"
                hasLegend
                hasValues
                format={Utils.formatDollars}
                labels={rows.map(({ category_name }) => category_name)}
                sets={[
                  { label: 'budget.budget.planned', color: '#F0524F', values: rows.map(({ amount }) => amount) },
                  {
                    label: 'budget.budget.actual',
                    color: '#4C8DFF',
                    values: rows.map(({ current_amount }) => current_amount),
                  },
                ]}
              />
            )
          }
        </Shown>
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    marginLeft: 20,
    marginTop: 16,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: Colors.codGray2,
  },
});
