/*
 * Shows the transactions of one period, or of all time when no period is given, beneath a header
 * with income, expense and balance. The props are turned into one question for the list, and its
 * rows serve the list itself. For a day or a week the same rows are also added up for the header.
 * Otherwise the header has a summary request of its own, which a refresh of the list asks for
 * again.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BudgetSummary, budgetQuestions, useBudgeting, useImporting } from '../../../api';
import { Shown, Text } from '../../../components';
import { MainHorizontal } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { sumsOf } from '../money';
import { BalanceItem1 } from '../parts/BalanceItem';
import { EmptyList } from '../parts/EmptyList';
import { TransactionList, useTransactions } from '../parts/TransactionList';
import { type PeriodRoute, type PeriodType, PeriodUtils, spanOf } from '../periods';

type ID = number | string;

interface TransactionHistoryProps {
  /** Nothing stands for all there are. */
  period?: { type: PeriodType; route: PeriodRoute };
  walletId?: ID;
  /** Stands above everything. */
  notice?: ReactElement;
}

/**
 * Without a period no dates go along, so the wallet alone narrows the question. A future period is
 * asked for by its end only: the start of its span is left out.
 */
function questionOf({ period, walletId: wallet_id }: TransactionHistoryProps) {
  if (!period) return budgetQuestions.transactions({ wallet_id });
  const { from_date, to_date } = spanOf(period.route.key, period.type);
  return period.route.future
    ? budgetQuestions.upcoming({ to_date, wallet_id })
    : budgetQuestions.transactions({ from_date, to_date, wallet_id });
}

type Figures = Pick<BudgetSummary, 'income_amount' | 'expense_amount' | 'current_balance'>;

/**
 * Takes its figures as plain props, so that it fits both sources: sums of rows are spread into it,
 * and Shown gets it as the function that draws a loaded summary.
 */
const Summary = ({ income_amount, expense_amount, current_balance }: Figures) => (
  <>
    <View style={[BudgetingStyle.balanceRow, BudgetingStyle.balanceFirstRow]}>
      <BalanceItem1 label="budget.income" desc="budget.income_desc" value={income_amount} />
      <BalanceItem1 label="budget.expense" desc="budget.expense_desc" value={expense_amount} />
    </View>
    <View style={[BudgetingStyle.balanceRow, BudgetingStyle.balanceSecondRow]}>
      <BalanceItem1 label="budget.net_income" desc="budget.total_desc" value={current_balance} />
    </View>
  </>
);

/** What came in and went out in a period, and each transaction of it. */
export function TransactionHistory(props: TransactionHistoryProps) {
  const { period, walletId, notice } = props;
  // While rows is undefined the list gets an empty array, but the sums of a day or week are left
  // out, so no zeros appear before there is anything to add.
  const { pages, rows } = useTransactions(questionOf(props));
  const { data: isProcessing } = useImporting(walletId);
  // A summary knows no single days or weeks: the rows do.
  const isByRows = period?.type === 'day' || period?.type === 'week';
  const asked = period
    ? { type: period.type, range: PeriodUtils.getPeriodRange(period.route.key, period.type), wallet: walletId }
    : { type: 'all', wallet: walletId };
  // The hook is called in either case, since React needs the same hooks on each render; undefined
  // instead of a question marks a day or a week, whose figures come from the rows.
  const summary = useBudgeting(isByRows ? undefined : budgetQuestions.summary(asked));

  return (
    <TransactionList
      pages={pages}
      data={rows ?? []}
      onRefresh={() => void summary.reload()}
      ListEmpty={<EmptyList isProcessing={isProcessing} />}
      header={
        <View style={styles.header}>
          {notice}
          <Text role="heading" value="budget.summary" style={BudgetingStyle.groupTitle} />
          <Text value="budget.summary_desc" style={[BudgetingStyle.groupDesc, styles.desc]} />
          {isByRows ? rows && <Summary {...sumsOf(rows)} /> : <Shown of={summary}>{Summary}</Shown>}
          <View style={BudgetingStyle.groupSection}>
            <Text role="heading" value="budget.group_title" style={BudgetingStyle.groupTitle} />
            <Text value="budget.group_desc" style={BudgetingStyle.groupDesc} />
          </View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: MainHorizontal },
  desc: { marginBottom: 12 },
});
