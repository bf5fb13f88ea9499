/*
 * Shows transactions in tabs of neighbouring periods, for the active wallet from the store or for
 * all wallets when none is active. `usePeriods` turns the chosen length of time into tabs, a
 * position and a `choose` function; the tab bar and the swiped pages both call that function, so a
 * tap and a swipe have the same effect. Choosing a past period builds new tabs around it. The
 * filter sheet is opened through a ref and changes the length of time, which starts this path
 * again.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useWallets } from '../../../api';
import { TabView, Text, Wrapper } from '../../../components';
import { RenderTabBar } from '../../../components/pages/renderTabBar';
import type { ScreenProps } from '../../../components/pages/screen';
import { type TextKey, t } from '../../../i18n';
import type { RootState } from '../../../store';
import { useDimensions } from '../../../theme';
import { BudgetingStyle } from '../BudgetingStyle';
import { BudgetingFilter, type BudgetingFilterHandle } from '../filter/BudgetingFilter';
import { BudgetHeader } from '../parts/BudgetHeader';
import { useImportNotice } from '../parts/ExtendImportStatus';
import { AddButton, FilterButton, HeaderButtons } from '../parts/headerButtons';
import { useToday } from '../parts/useToday';
import { type Day, type PeriodRoute, type PeriodType, PeriodUtils, spanOf, TIME_RANGE_TYPE } from '../periods';
import { TransactionHistory } from './TransactionHistory';

const { ALL, DAY, MONTH, QUARTER, WEEK, YEAR } = TIME_RANGE_TYPE;

/**
 * Named so that the list and the initial state share one object.
 */
const month = { label: 'budget.period.month', value: MONTH } as const;
/** How long a time each tab shows. */
const timeRanges: { label: TextKey; value: PeriodType | typeof ALL }[] = [
  { label: 'budget.period.day', value: DAY },
  { label: 'budget.period.week', value: WEEK },
  month,
  { label: 'budget.period.quarter', value: QUARTER },
  { label: 'budget.period.year', value: YEAR },
  { label: 'budget.period.all', value: ALL },
];
const allRoutes: PeriodRoute[] = [{ key: 'all', title: 'budget.period.all_transactions' }];

/** The tabs of periods: each choice becomes the middle one. What is still to come stays at the edge. */
function usePeriods(type: PeriodType | typeof ALL) {
  // This hook and the state below must run before the early return for `ALL`, because React needs
  // the same hooks in the same order on every render.
  const now = useToday();
  /** The first day of the middle period; without one it is the current one, and moves on with the clock. */
  const [at, setAt] = useState<{ type: string; centre?: Day; isFuture?: boolean }>({ type });
  // All of time has a single page, so there is nothing to choose and the position stays 0.
  if (type === ALL) return { routes: allRoutes, index: 0, choose: () => undefined };

  // A choice counts only for the type it was made under. Going from weeks to months drops the
  // chosen week and begins at the current month, without an effect to reset the state. Going back
  // to weeks before another choice finds the old week again.
  const { centre, isFuture = false } = at.type === type ? at : {};
  const routes = PeriodUtils.getRoutes(centre ?? now, type);
  return {
    routes,
    index: isFuture && routes[2]?.future ? 2 : 1,
    // Takes a position among the current tabs. With months and a today of 2024-05-10, choosing
    // '2024-04-01' stores that day as the new middle, while '2024-05-01' stores undefined, so the
    // tabs follow the clock again. A position of -1, from a key the tab bar can't find, also leads
    // back to the current period.
    choose: (position: number) => {
      const { key, future } = routes[position] ?? {};
      // A future period doesn't become the middle. The current one stays there and the position
      // moves to 2; should that tab no longer be a future one, the position falls back to 1.
      if (future) setAt({ type, isFuture: true });
      else setAt({ type, centre: key === spanOf(now, type).from_date ? undefined : key });
    },
  };
}

/** Every transaction of a wallet, period by period. */
export function PersonalBudgetTransactions({ navigation }: ScreenProps) {
  useWallets();
  // Without an active wallet the id below is undefined, and the header names the total instead of
  // a wallet.
  const wallet = useSelector((state: RootState) => state.budgeting.activeWallet);
  const [timeRange, setTimeRange] = useState<(typeof timeRanges)[number]>(month);
  const type = timeRange.value;
  const { routes, index, choose } = usePeriods(type);
  const filter = useRef<BudgetingFilterHandle>(null);
  const { width } = useDimensions();
  // Shared by the bar and the pages, which keeps them on the same tab. The pages are keyed by the
  // middle period, so a new middle mounts them afresh, while moving from the current to the coming
  // period changes only the index and lets them slide.
  const state = { index, routes };

  const walletId = wallet?.wallet_id;
  const notice = useImportNotice(walletId);

  return (
    <Wrapper bgImage={false} scrollEnabled={false}>
      <BudgetHeader
        title="budget.title"
        buttonProps={{ onBack: () => navigation.navigate('BUDGETING_DASHBOARD') }}
        titleMenu={
          <HeaderButtons>
            <FilterButton onPress={() => filter.current?.open()} />
            <AddButton onPress={() => navigation.navigate('BUDGETING_CREATE_TRANSACTION')} />
          </HeaderButtons>
        }
        renderDesc={() => (
          <Text
            value="budget.filter.wallet_and_period"
            i18nParams={{ wallet: wallet?.name ?? t('budget.wallet.total'), period: type }}
            numberOfLines={2}
            style={BudgetingStyle.filterResultText}
          />
        )}
      />
      <RenderTabBar
        layout={{ width }}
        navigationState={state}
        jumpTo={(key) => choose(routes.findIndex((route) => route.key === key))}
        style={styles.bar}
        indicatorStyle={styles.noIndicator}
        renderLabel={({ route, focused }) => (
          <Text
            value={route.title}
            numberOfLines={1}
            style={[BudgetingStyle.tabBarItemText, focused && BudgetingStyle.activeTabBarItemText]}
          />
        )}
      />
      <View style={styles.pages}>
        <TabView
          // Another period in the middle begins in the middle.
          key={`${type} ${routes[1]?.key}`}
          navigationState={state}
          onIndexChange={choose}
          renderTabBar={() => null}
          renderScene={({ route }) => (
            <TransactionHistory
              period={type === ALL ? undefined : { type, route }}
              walletId={walletId}
              notice={notice}
            />
          )}
        />
      </View>
      <BudgetingFilter ref={filter} timeRanges={timeRanges} timeRange={timeRange} setTimeRange={setTimeRange} />
    </Wrapper>
  );
}

/**
 * The bar stands outside the pages, whose own bar is rendered as null, and is stripped of
 * background and shadow. A height of 0 hides the indicator, leaving the text style to mark the
 * open tab.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent', boxShadow: 'none', shadowOpacity: 0, elevation: 0 },
  noIndicator: { height: 0 },
  pages: { flex: 1 },
});
