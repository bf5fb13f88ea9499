/*
 * Shows the budgeting start page for one wallet and one period: cash flow, budgets and top
 * categories. The active wallet comes from the store and the period from local state; together
 * they form the questions whose answers fill the sections. Each section waits for its own answer,
 * so one that is slow or fails does not hold back the others. The filter sheet is opened through a
 * ref and gives back a period, which changes the questions and with them the figures.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { budgetQuestions, type Loaded, reloadBudget, useBudgeting, useImporting, useWallets } from '../../../api';
import { Link, Shown, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { type RootState, setActiveWallet, store } from '../../../store';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { BudgetingFilter, type BudgetingFilterHandle } from '../filter/BudgetingFilter';
import { largestFirst } from '../money';
import { AddCard } from '../parts/BgEmpty';
import { BudgetHeader } from '../parts/BudgetHeader';
import { BudgetHeaderItem, BudgetItem } from '../parts/BudgetItem';
import { useImportNotice } from '../parts/ExtendImportStatus';
import { FilterButton } from '../parts/headerButtons';
import { useToday } from '../parts/useToday';
import { PeriodUtils, type ReportPeriod, reportPeriods } from '../periods';
import { budgetSections } from '../records';
import { CashFlow } from './CashFlow';
import { TopCategories } from './TopCategories';

/** Two answers that are of use together only. */
function both<Row>(one: Loaded<Row[]>, other: Loaded<Row[]>): Loaded<Row[]> {
  // Rows come out only when both answers are there. With three rows in one and undefined in the
  // other, data stays undefined; with an empty list in the other it is the three rows, since an
  // empty array counts as present. One side loading or failing makes the pair loading or failed.
  return {
    data: one.data && other.data && [...one.data, ...other.data],
    loading: one.loading || other.loading,
    failed: one.failed || other.failed,
    // Asks both again, even if only one had failed, and settles when both have. The void drops the
    // pair of results, so that the promise yields nothing.
    reload: async () => void (await Promise.all([one.reload(), other.reload()])),
  };
}

/** Whoever comes back begins with all their money. */
function useFirstWallet() {
  // Called for its effect alone. Its answer is not read here, because the wallet is taken from the
  // store below.
  useWallets();
  // Runs once on mount and before the screen is painted, so a wallet left active from an earlier
  // visit is replaced before it can be seen. It reads the store directly, as a snapshot: if no
  // wallets are there yet, the active wallet becomes undefined and the header shows the text for
  // the total.
  useLayoutEffect(() => {
    store.dispatch(setActiveWallet(store.getState().budgeting.wallets?.[0]));
  }, []);
  return useSelector((state: RootState) => state.budgeting.activeWallet);
}

const usDay = (day: string) => Utils.formatDate(day, 'MM/DD/YYYY');

/** Where the money of a month, a quarter or a year went. */
export function BudgetingDashboard({ navigation }: ScreenProps) {
  const wallet = useFirstWallet();
  // Holds the period's key and not the period itself. The dates are worked out anew from today on
  // each render, so 'this_month' moves on when the day passes into a new month.
  const [chosen, setChosen] = useState('this_month');
  const periods = reportPeriods(useToday());
  // Falls back to the first period if the key is no longer among them. The cast tells the type
  // checker that the list has a first entry, so reportPeriods must not return an empty one.
  const period = periods.find(({ value }) => value === chosen) ?? (periods[0] as ReportPeriod);
  const notice = useImportNotice(wallet?.wallet_id);
  // Used by the header button to open the filter. What the filter gives back is a whole period, of
  // which only the value is kept.
  const filter = useRef<BudgetingFilterHandle>(null);

  const { type, from_date, to_date } = period;
  // Shared by the summary and both category questions, so that the three always speak of the same
  // range and wallet. An undefined wallet_id goes along as it is when no wallet is active.
  const asked = { type, range: PeriodUtils.getPeriodRange(from_date, type), wallet: wallet?.wallet_id };
  const summary = useBudgeting(budgetQuestions.summary(asked));
  // Spending and income are two separate questions with one difference, the direction. They are
  // joined by both further down and sorted together, so the top categories mix the two.
  const spent = useBudgeting(budgetQuestions.categoryAmounts({ ...asked, direction: 'expense' }));
  const earned = useBudgeting(budgetQuestions.categoryAmounts({ ...asked, direction: 'income' }));
  // Handed to the top categories, so that an empty list can be told apart from one whose
  // transactions are still being imported.
  const { data: isProcessing } = useImporting(wallet?.wallet_id);
  // Asked by the period's two dates and without a wallet, unlike the questions above. Choosing
  // another wallet therefore leaves the list of budgets as it is, while another period changes it.
  const budgets = useBudgeting(budgetQuestions.budgets({ from_date, to_date }));

  return (
    <Wrapper bgImage={false} onRefresh={reloadBudget}>
      <BudgetHeader
        title="budget.report.title"
        buttonProps={{ onBack: () => navigation.navigate('HOME') }}
        right={<FilterButton onPress={() => filter.current?.open()} />}
        renderDesc={() => (
          <Text
            value="budget.filter.wallet_and_days"
            i18nParams={{
              wallet: wallet?.name ?? t('budget.wallet.total'),
              from_date: usDay(from_date),
              to_date: usDay(to_date),
            }}
            numberOfLines={4}
            style={BudgetingStyle.filterResultText}
          />
        )}
      />
      <View style={BudgetingStyle.page}>
        {notice}
        <Shown of={summary}>
          {(report) => (
            <CashFlow
              balanceReport={report}
              onOpen={(direction) =>
                navigation.navigate('BUDGETING_CASHFLOW_REPORT', { direction, walletId: wallet?.wallet_id, period })
              }
            />
          )}
        </Shown>
        <Link
          text="budget.balance_report.title"
          onPress={() => navigation.navigate('BUDGETING_BALANCE_REPORT')}
          style={styles.link}
          containerStyle={styles.below}
        />

        <View style={[BudgetingStyle.groupSection, BudgetingStyle.itemDetailRowSpace]}>
          <Text role="heading" value="budget.dashboard.budgets" style={BudgetingStyle.groupTitle} />
          <Link
            text="budget.budget.report"
            onPress={() => navigation.navigate('BUDGETING_BUDGET_REPORT')}
            style={styles.link}
          />
        </View>
        <Shown of={budgets}>
          {(list) =>
            list.length === 0 ? (
              <AddCard
                title="budget.budget.add_budget"
                onPress={() => navigation.navigate('BUDGETING_CREATE_BUDGET')}
              />
            ) : (
              budgetSections(list).map((section) => (
                <View key={section.title}>
                  <BudgetHeaderItem section={section} />
                  {section.data.map((item) => (
                    <BudgetItem
                      key={item.id}
                      item={item}
                      onPress={(budget) => navigation.navigate('BUDGETING_BUDGET_DETAIL', { budget })}
                    />
                  ))}
                </View>
              ))
            )
          }
        </Shown>

        <View style={BudgetingStyle.groupSection}>
          <Text role="heading" value="budget.dashboard.top_category" style={BudgetingStyle.groupTitle} />
        </View>
        <Shown of={both(spent, earned)}>
          {(rows) => <TopCategories topCategories={largestFirst(rows)} isProcessing={isProcessing} />}
        </Shown>
      </View>
      <BudgetingFilter
        ref={filter}
        timeRanges={periods}
        timeRange={period}
        setTimeRange={({ value }) => setChosen(value)}
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.mariner, textDecorationLine: 'none' },
  below: { alignSelf: 'flex-end', minHeight: 44 },
});
