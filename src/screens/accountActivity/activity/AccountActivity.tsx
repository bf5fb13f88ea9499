/*
 * Draws the account history as tabs and lets the route's parameters choose which tab is active and
 * which filter it starts on. `tabOf` turns the parameters into the active key, the list view
 * renders a `Tab` for a route, and `Tab` passes the result of `startOf` to the scene it finds. The
 * index of the tab in front sits in a ref that the list view's callback updates, and `isOpen`
 * reads it when a scene asks.
 */
import { type ComponentType, useRef, useState } from 'react';
import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenNavigation, ScreenProps } from '../../../components/pages/screen';
import { HistoryListTabView } from '../../../features';
import { type AccountActivityRoute, accountActivityRoutes } from '../../../tables';
import { AccountActivityDeposit } from '../deposits/AccountActivityDeposit';
import { AccountActivityFlex } from '../interest/AccountActivityFlex';
import { AccountActivityOverview } from '../overview/AccountActivityOverview';
import type { ActivityTabProps } from '../parts/types';
import { AccountActivityTransfer } from '../transfers/AccountActivityTransfer';
import { AccountActivityWithdrawals } from '../withdrawals/AccountActivityWithdrawals';
import { type AccountActivityParams, startOf, tabOf } from './start';

/**
 * Partial, because a key without an entry is a valid case: `Tab` then draws the overview.
 */
const scenes: Partial<Record<AccountActivityRoute['key'], ComponentType<ActivityTabProps>>> = {
  DEPOSIT: AccountActivityDeposit,
  WITHDRAWALS: AccountActivityWithdrawals,
  TRANSFER: AccountActivityTransfer,
  INTEREST: AccountActivityFlex,
};

interface TabProps extends Pick<ActivityTabProps, 'isOpen'> {
  tab: AccountActivityRoute;
  params: AccountActivityParams;
  navigation: ScreenNavigation;
}

/** A tab stays as it began, whatever is asked of the screen later. */
function Tab({ tab, params, navigation, isOpen }: TabProps) {
  // The initialiser runs once per mount, so new params reach only a tab that is mounted
  // afterwards. Computed on every render, a later link would swap the route and filter under a
  // list already in use.
  const [start] = useState(() => startOf(tab, params));
  const Scene = scenes[tab.key];
  return Scene ? <Scene {...start} isOpen={isOpen} /> : <AccountActivityOverview navigation={navigation} />;
}

/** Every dollar and coin that came or went. */
export function AccountActivity({ navigation, route }: ScreenProps<AccountActivityParams | undefined>) {
  const params = route.params ?? {};
  // A ref, since `isOpen` is called after rendering and has to see the current index, while a
  // change of tab needs no new render here.
  const open = useRef(accountActivityRoutes.findIndex(({ key }) => key === tabOf(params)));
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="account_activity.title" />
      <HistoryListTabView
        initialRoutes={accountActivityRoutes}
        activeKey={tabOf(params)}
        onCallBackIndex={(index) => {
          open.current = index;
        }}
        renderScene={({ route: tab }) => (
          <Tab
            tab={tab}
            params={params}
            navigation={navigation}
            isOpen={() => accountActivityRoutes[open.current] === tab && navigation.isFocused()}
          />
        )}
      />
    </Wrapper>
  );
}
