/*
 * Puts together the futures part of the crypto tab: the head with balance and figures, then either
 * the running positions or the coins. The trial flag chooses the summary, the balance and the mode
 * that every navigation from here carries. It is kept in local state and also sent to the store,
 * so both have to change together. The futures are refreshed each time the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSettled, refreshFutures, reloadFutures, useDemoBalance, useFunds, useFuturesSummary } from '../../../api';
import { FilledButton } from '../../../components';
import { CryptoTabHead, CryptoTabPage, cryptoTabStyles, InnerTabBar } from '../../../components/pages/cryptoTabBar';
import { navigate } from '../../../navigation/navigationRef';
import { CommonReducerEnums, store, updateReduxAction } from '../../../store';
import { MODE_ROUTES, NavigationEnumTypes as Route } from '../../../tables';
import { CryptoFuturesHistoryRunning } from '../history/CryptoFuturesHistoryRunning';
import { CryptoFutureCollateral } from './CryptoFutureCollateral';
import { SwitchMiniMenu } from './SwitchMiniMenu';

/**
 * The content below is chosen by key and not by position, so the tabs can change their order
 * without touching that choice.
 */
const FUTURE_TAB_KEYS = { BORROWING: 'borrowing', COLLATERAL: 'collaterals' } as const;
const tabs = [
  { key: FUTURE_TAB_KEYS.BORROWING, title: 'crypto.borrowing' },
  { key: FUTURE_TAB_KEYS.COLLATERAL, title: 'crypto.collaterals' },
];

/**
 * Stands outside the component so that it stays the same function: useFocusEffect runs its effect
 * again whenever it gets a new one. The void keeps the promise from being returned, as an effect
 * may return only a cleanup.
 */
const look = () => void refreshFutures();

interface FutureProps {
  /** The crypto tab is in front. */
  isFocus?: boolean;
  setLoading: (isLoading: boolean) => void;
}

/** The futures of the crypto tab: what they have brought, what runs, and the coins to stake on. */
export function Future({ isFocus, setLoading }: FutureProps) {
  const [trial, setTrial] = useState(false);
  const [index, setIndex] = useState(0);
  const summary = useFuturesSummary(trial);
  const demo = useDemoBalance(trial);
  const live = useFunds(false);
  // Both balances are asked for on every render, since hooks can't be called conditionally. Only
  // the choice between them depends on the mode.
  const balance = trial ? demo : live;
  useFocusEffect(look);

  const change = () => {
    // Both lines read the trial of this render, so the state and the store get the same new value.
    setTrial(!trial);
    store.dispatch(updateReduxAction(CommonReducerEnums.cryptoFutureTrialMode, !trial));
  };
  const loads = [summary, balance];
  // The demo or the live balance is reloaded, whichever is on show, and Promise.all ends only when
  // the futures are through as well.
  const refresh = () => Promise.all([reloadFutures(), balance.reload()]);
  return (
    <CryptoTabPage loads={loads} onRefresh={refresh} setLoading={setLoading}>
      <CryptoTabHead
        balance={{ value: balance.data }}
        switcher={<SwitchMiniMenu menus={MODE_ROUTES} activeIndex={Number(trial)} onSwitch={change} />}
        onHistory={() => navigate(Route.CRYPTO_FUTURES_HISTORY, { trial })}
        figures={[
          ['crypto.total_realized_pnl', summary.data?.pnl_amount],
          ['crypto.total_debt', summary.data?.order_amount],
        ]}
      >
        <FilledButton title="crypto.borrow" onPress={() => navigate(Route.CRYPTO_FUTURES, { trial })} />
      </CryptoTabHead>
      <InnerTabBar tabs={tabs} index={index} onIndexChange={setIndex} />
      {/* One sign of waiting is enough: the whole tab has one. */}
      <View style={[cryptoTabStyles.cards, !loads.every(isSettled) && styles.waiting]}>
        {tabs[index]?.key === FUTURE_TAB_KEYS.COLLATERAL ? (
          <CryptoFutureCollateral isFocus={isFocus} isTrial={trial} />
        ) : (
          <CryptoFuturesHistoryRunning trial={trial} listContentStyle={styles.running} />
        )}
      </View>
    </CryptoTabPage>
  );
}

/**
 * Waiting hides the cards by opacity alone: they stay mounted and keep their place, so their own
 * loading goes on underneath.
 */
const styles = StyleSheet.create({
  waiting: { opacity: 0 },
  running: { flexGrow: 0, paddingTop: 0, paddingHorizontal: 0 },
});
