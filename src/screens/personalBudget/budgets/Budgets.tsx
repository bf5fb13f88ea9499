/*
 * Shows budgets in three tabs: suggested, current and finished. The last two are one list split by
 * whether a budget has ended, while suggestions are a question of their own that depends on the
 * customer's wallets being loaded first. The tab to open with is worked out once, when both lists
 * have settled, and from then on belongs to the customer. Pressing a suggestion asks for
 * confirmation and saves it as a budget, while pressing a budget opens its details.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import {
  type Budget,
  budgetOrders,
  budgetQuestions,
  isSettled,
  type Loaded,
  useBudgeting,
  useSuggestions,
  useWallets,
} from '../../../api';
import { Shown, TabView, Text, Wrapper } from '../../../components';
import { RenderTabBar } from '../../../components/pages/renderTabBar';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { AddCard } from '../parts/BgEmpty';
import { BudgetHeader } from '../parts/BudgetHeader';
import { BudgetHeaderItem, BudgetItem } from '../parts/BudgetItem';
import { CategoryTitle } from '../parts/CategoryTitle';
import { AddButton } from '../parts/headerButtons';
import { askToConfirm, useSaving } from '../parts/useSaving';
import { WalletLine } from '../parts/WalletLine';
import { budgetSections, ownWallets } from '../records';

/**
 * The order counts: the tab index is a position in this list, and useFirstTab tests its three
 * conditions in the same order. Move one and the other has to move with it.
 */
const routes = [
  { key: 'suggest', title: 'budget.budget.suggested' },
  { key: 'available', title: 'budget.budget.current' },
  { key: 'finished', title: 'budget.budget.finished' },
];
/**
 * These must match the keys of the routes, because a scene is looked up by its route's key.
 */
type TabKey = 'suggest' | 'available' | 'finished';

/**
 * The promise of onRefresh decides how long the spinner turns, so it should settle only when the
 * reload is over.
 */
interface PageProps {
  children: React.ReactNode;
  onRefresh: () => Promise<unknown>;
}

/**
 * Each page has its own refreshing state, so pulling one tab down does not start the spinner of
 * another.
 */
function Page({ children, onRefresh }: PageProps) {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh();
    setRefreshing(false);
  };
  return (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void refresh()} />}
    >
      {children}
    </ScrollView>
  );
}

/** Budgets by the days that they are made for. */
const Sections = ({ budgets, draw }: { budgets: Budget[]; draw: (budget: Budget, at: number) => React.ReactNode }) =>
  budgetSections(budgets).map((section) => (
    <View key={section.title}>
      <BudgetHeaderItem section={section} />
      {section.data.map(draw)}
    </View>
  ));

/**
 * Draws a budget that is only proposed. It has no progress and no details to open; the press is
 * handled by the caller.
 */
function Suggestion({ budget, onPress }: { budget: Budget; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [BudgetingStyle.itemContainer, styles.suggestion, pressed && BudgetingStyle.pressed]}
    >
      <CategoryTitle
        code={budget.category_code}
        direction={budget.category_direction}
        name={budget.category_name}
        amount={budget.amount}
      />
      <WalletLine type={budget.wallet_type} name={budget.wallet_name} sub_name={budget.wallet_sub_name} />
    </Pressable>
  );
}

/** The first tab with something in it, once everything has been asked for. */
function useFirstTab(budgets: Loaded<Budget[]>, suggestions: Loaded<Budget[]>): [number, (at: number) => void] {
  // Undefined means that nobody has chosen yet, neither this hook nor the customer. It differs
  // from 0, which is a choice of the first tab.
  const [chosen, setChosen] = useState<number>();
  // State is set during rendering, which React allows for a component's own state and answers by
  // rendering again at once. The check for undefined keeps this from going round for ever. A tab
  // picked before the answers arrive also fills the state, so the customer is not moved away from
  // it.
  if (chosen === undefined && isSettled(budgets) && isSettled(suggestions)) {
    const list = budgets.data ?? [];
    // With no suggestions and a single budget that has ended this is [false, false, true], which
    // gives 2, the finished tab. When all three are empty indexOf gives -1.
    const first = [
      Boolean(suggestions.data?.length),
      list.some(({ is_end }) => !is_end),
      list.some(({ is_end }) => is_end),
    ].indexOf(true);
    // The -1 of three empty lists becomes 0 here. The first tab is also taken when suggestions
    // have no data, even if there are budgets to show.
    setChosen(suggestions.data && first > 0 ? first : 0);
  }
  // The first tab is shown while the lists are still loading. The setter is handed out as it is,
  // so a tap simply replaces the automatic choice.
  return [chosen ?? 0, setChosen];
}

/** What somebody plans to spend, what they could plan, and how it went. */
export function Budgets({ navigation }: ScreenProps) {
  const wallets = useWallets();
  const budgets = useBudgeting(budgetQuestions.budgets());
  // Until the wallets are there the hook is given undefined instead of a list of ids. An empty
  // list is something else: the wallets are known and none is the customer's own.
  const suggestions = useSuggestions(wallets.data && ownWallets(wallets.data).map(({ wallet_id }) => wallet_id ?? ''));
  const maySuggest = useBudgeting(budgetQuestions.maySuggest());
  // Suggestions cannot be asked for without wallets. If those failed with nothing to fall back on,
  // the suggestions are passed on as failed too, rather than as still to come.
  const [index, setIndex] = useFirstTab(
    budgets,
    wallets.failed && !wallets.data ? { ...suggestions, failed: true } : suggestions,
  );
  const { busy, save } = useSaving();

  const create = () => navigation.navigate('BUDGETING_CREATE_BUDGET');
  const accept = async ({ amount, category_name, category_id: category, wallet_id, from_date, to_date }: Budget) => {
    // Only the question shows these formatted days. The order below sends the dates just as the
    // suggestion had them.
    const [from, to] = [from_date, to_date].map((day) => Utils.formatDate(day, 'MM/DD/YYYY'));
    const des = t('budget.budget.confirm_create', {
      category: category_name,
      amount: Utils.formatMoneyByLocale(amount),
      from_date: from,
      to_date: to,
    });
    if (!(await askToConfirm({ des }))) return;
    // The category goes out under another name than it came in with, and a missing wallet id is
    // sent as null.
    await save(budgetOrders.saveBudget({ amount, category, wallet: wallet_id ?? null, from_date, to_date }), undefined);
  };

  // Builds the current tab with false and the finished tab with true. Both reload the same
  // question, so refreshing one renews the other.
  const own = (isEnd: boolean) => (
    <Page onRefresh={budgets.reload}>
      <Shown of={budgets}>
        {(all) => {
          // A budget without is_end counts as not ended, since the missing value is turned into
          // false before it is compared.
          const list = all.filter(({ is_end }) => Boolean(is_end) === isEnd);
          if (list.length === 0) return <AddCard title="budget.budget.add_budget" onPress={create} />;
          return (
            <Sections
              budgets={list}
              draw={(budget) => (
                <BudgetItem
                  key={budget.id}
                  item={budget}
                  onPress={() => navigation.navigate('BUDGETING_BUDGET_DETAIL', { budget })}
                />
              )}
            />
          );
        }}
      </Shown>
    </Page>
  );
  // While there are no wallets, failure and reload are taken from them, so trying again asks for
  // what is really lacking. The strict comparison with false keeps the explanation away while
  // maySuggest is still loading, and the card for adding a budget waits for a true answer as well.
  const suggested = (
    <Page onRefresh={suggestions.reload}>
      {Boolean(suggestions.data?.length) && (
        <Text value="budget.budget.suggest_desc" style={[BudgetingStyle.groupDesc, styles.desc]} />
      )}
      {maySuggest.data === false && (
        <Text value="budget.budget.no_suggest_desc" style={[BudgetingStyle.groupDesc, styles.desc]} />
      )}
      <Shown of={wallets.data ? suggestions : { ...suggestions, failed: wallets.failed, reload: wallets.reload }}>
        {(list) =>
          list.length === 0 ? (
            maySuggest.data && <AddCard title="budget.budget.add_budget" onPress={create} />
          ) : (
            <Sections
              budgets={list}
              draw={(budget, at) => <Suggestion key={at} budget={budget} onPress={() => void accept(budget)} />}
            />
          )
        }
      </Shown>
    </Page>
  );
  // All three pages are made on every render, and the tab view picks from them by key.
  const pages: Record<TabKey, React.ReactNode> = { suggest: suggested, available: own(false), finished: own(true) };

  return (
    <Wrapper bgImage={false} scrollEnabled={false} loading={busy}>
      <BudgetHeader
        title="budget.budget.title"
        buttonProps={{ onBack: () => navigation.navigate('BUDGETING_DASHBOARD') }}
        right={<AddButton onPress={create} />}
      />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => pages[route.key as TabKey]}
        renderTabBar={(props) => (
          <RenderTabBar
            {...props}
            style={BudgetingStyle.tabBarContainer}
            tabStyle={BudgetingStyle.tabBar}
            indicatorStyle={BudgetingStyle.tabBarIndicator}
            renderLabel={({ route, focused }) => (
              <Text
                value={route.title}
                style={[BudgetingStyle.tabBarItemText, focused && BudgetingStyle.activeTabBarItemText]}
              />
            )}
          />
        )}
      />
    </Wrapper>
  );
}

/**
 * The content grows to at least the height of the page, so a short or empty tab still fills it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingTop: 16, paddingBottom: 30 },
  desc: { marginBottom: 14 },
  suggestion: { rowGap: 10 },
});
