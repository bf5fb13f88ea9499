import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { budgetQuestions, useBudgeting } from '../../../api';
import { Images } from '../../../assets/images';
import { Chart, ListEmpty, Shown, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Select, type SelectHandle } from '../../../components/pickers/select';
import { t } from '../../../i18n';
import { Colors, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { sum } from '../../../utils/decimal';
import { BudgetingStyle } from '../BudgetingStyle';
import { lessThan, shareOf } from '../money';
import { BalanceItem } from '../parts/BalanceItem';
import { BudgetHeader } from '../parts/BudgetHeader';
import { useToday } from '../parts/useToday';
import { type Day, monthSpans, type PeriodOption } from '../periods';
import { ChartPanel } from './ChartPanel';

const green = '#00875A';
const red = '#DE350B';
const monthName = (month: string) => Utils.formatDate(month, 'MMM YYYY');

/** The figures of one month, with their shares. */
function Figures({ income, expense }: { income: number; expense: number }) {
  const line = !useNarrow() && <View style={styles.line} />;
  const whole = sum(income, expense);
  const net = lessThan(income, expense);
  return (
    <View style={styles.figures}>
      <BalanceItem
        label="budget.income"
        desc="budget.income_desc"
        value={income}
        prefix="+"
        percent={shareOf(income, whole)}
        percentStyle={styles.income}
      />
      {line}
      <BalanceItem
        label="budget.expense"
        desc="budget.expense_desc"
        value={expense}
        prefix="-"
        percent={shareOf(expense, whole)}
        percentStyle={styles.expense}
      />
      {line}
      <BalanceItem
        label="budget.net_income"
        desc="budget.net_income_desc"
        value={Math.abs(net)}
        prefix={net < 0 ? '-' : ''}
        percent={shareOf(Math.abs(net), whole)}
        percentStyle={styles.net}
      />
    </View>
  );
}

/** Income and expenses side by side, month by month. */
export function BalanceReport({ route }: ScreenProps<{ current?: Day } | undefined>) {
  const now = useToday();
  const current = (route.params?.current ?? now).slice(0, 7);
  const spans = monthSpans(now);
  const [value, setValue] = useState('last_3_month');
  const span = spans.find((one) => one.value === value) ?? (spans[0] as Required<PeriodOption>);
  const [chosen, setChosen] = useState<string>();
  const select = useRef<SelectHandle>(null);
  const [from_dt, to_dt] = [span.from_date.slice(0, 7), span.to_date.slice(0, 7)];
  const months = useBudgeting(budgetQuestions.months({ from_dt, to_dt }));

  return (
    <Wrapper bgImage={false} onRefresh={months.reload}>
      <BudgetHeader
        title="budget.balance_report.title"
        right={
          <Pressable
            role="button"
            aria-label={t('common.button.filter')}
            onPress={() => select.current?.open()}
            style={({ pressed }) => [styles.filter, pressed && BudgetingStyle.pressed]}
          >
            <Images.icFilter width={18} height={18} fill={Colors.black} />
          </Pressable>
        }
      />
      <Shown of={months}>
        {(rows) => {
          const at = rows.findIndex(({ month }) => month === (chosen ?? current));
          const selected = Math.max(at, 0);
          const row = rows[selected];
          const { income_amount = 0, expense_amount = 0 } = row ?? {};
          return (
            <ChartPanel
              caption={
                <>
                  {`${monthName(from_dt)} - ${monthName(to_dt)}`}
                  <Text originalValue={` (${monthName(row?.month ?? current)})`} style={styles.month} />
                </>
              }
            >
              <Figures income={income_amount} expense={expense_amount} />
              {rows.length === 0 ? (
                <ListEmpty description="account_activity.empty" />
              ) : (
                <Chart
                  kind="lines"
                  title="budget.balance_report.title"
                  height={250}
                  hasLegend
                  labels={rows.map(({ month }) => monthName(month))}
                  sets={[
                    { label: 'budget.direction.income', color: green, values: rows.map((one) => one.income_amount) },
                    { label: 'budget.direction.expense', color: red, values: rows.map((one) => one.expense_amount) },
                    {
                      label: 'budget.net_income',
                      color: Colors.mariner,
                      values: rows.map((one) => lessThan(one.income_amount, one.expense_amount)),
                      isDashed: true,
                    },
                  ]}
                  selected={selected}
                  onSelect={(position) => setChosen(rows[position]?.month)}
                />
              )}
            </ChartPanel>
          );
        }}
      </Shown>
      <Select
        ref={select}
        title="budget.balance_report.group_by"
        theme="dark"
        items={spans}
        getLabelOption={(option) => t((option as PeriodOption).label)}
        onSelect={(option) => {
          setValue((option as PeriodOption).value);
          setChosen(undefined);
        }}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  filter: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  month: { fontSize: 12, color: Colors.mariner },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', marginVertical: 16 },
  line: { alignSelf: 'center', width: 1, height: 30, backgroundColor: Colors.alto },
  income: { color: green },
  expense: { color: red },
  net: { color: Colors.mariner },
});
