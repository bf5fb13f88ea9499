import { useFocusEffect } from '@react-navigation/native';
import History from 'lucide-react-native/icons/history';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { refresh as askAnew, reload, useDemoBalance, useFunds, useFuturesSummary } from '../../../api';
import { BalanceItem, CryptoStyles, FilledButton } from '../../../components';
import { CryptoTabPage, cryptoTabStyles, InnerTabBar } from '../../../components/pages/cryptoTabBar';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { CommonReducerEnums, store, updateReduxAction } from '../../../store';
import { MODE_ROUTES, NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { Utils } from '../../../utils';
import { CryptoFuturesHistoryRunning } from '../history/CryptoFuturesHistoryRunning';
import { CryptoFutureCollateral } from './CryptoFutureCollateral';
import { SwitchMiniMenu } from './SwitchMiniMenu';

const FUTURE_TAB_KEYS = { BORROWING: 'borrowing', COLLATERAL: 'collaterals' } as const;
const tabs = [
  { key: FUTURE_TAB_KEYS.BORROWING, title: 'crypto.borrowing' },
  { key: FUTURE_TAB_KEYS.COLLATERAL, title: 'crypto.collaterals' },
];

/** Limits are met while somebody looks elsewhere. */
const look = () => void askAnew('crypto-future-api/');
const dollars = (amount?: number) => (amount === undefined ? '---' : Utils.formatCoins(amount, 'USD'));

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
  const balance = trial ? demo : live;
  useFocusEffect(look);

  const change = () => {
    setTrial(!trial);
    store.dispatch(updateReduxAction(CommonReducerEnums.cryptoFutureTrialMode, !trial));
  };
  const refresh = () => Promise.all([reload('crypto-future-api/'), balance.reload()]);
  const isWaiting = [summary, balance].some(({ data, failed }) => data === undefined && !failed);
  const isMissing = [summary, balance].some(({ data, failed }) => data === undefined && failed);
  return (
    <CryptoTabPage onRefresh={refresh} isWaiting={isWaiting} setLoading={setLoading} isMissing={isMissing}>
      <View style={CryptoStyles.header}>
        <View style={CryptoStyles.itemRow}>
          <BalanceItem
            label="crypto.available_balance"
            value={dollars(balance.data)}
            labelStyle={CryptoStyles.topLabel}
            valueStyle={CryptoStyles.topValue}
          />
          <SwitchMiniMenu menus={MODE_ROUTES} activeIndex={Number(trial)} onSwitch={change} />
          <Pressable
            role="button"
            aria-label={t('crypto_futures.history.title')}
            onPress={() => navigate(Route.CRYPTO_FUTURES_HISTORY, { trial })}
            style={({ pressed }) => [styles.history, pressed && styles.pressed]}
          >
            <History size={20} strokeWidth={1.75} color={Colors.white} />
          </Pressable>
        </View>
        <View style={CryptoStyles.itemRow}>
          {(['total_realized_pnl', 'total_debt'] as const).map((label) => (
            <BalanceItem
              key={label}
              label={`crypto.${label}`}
              value={dollars(label === 'total_debt' ? summary.data?.order_amount : summary.data?.pnl_amount)}
              labelStyle={CryptoStyles.midTopLabel}
              valueStyle={CryptoStyles.midTopValue}
            />
          ))}
        </View>
        <FilledButton title="crypto.borrow" onPress={() => navigate(Route.CRYPTO_FUTURES, { trial })} />
      </View>
      <InnerTabBar tabs={tabs} index={index} onIndexChange={setIndex} />
      {/* One sign of waiting is enough: the whole tab has one. */}
      <View style={[cryptoTabStyles.cards, isWaiting && styles.waiting]}>
        {tabs[index]?.key === FUTURE_TAB_KEYS.COLLATERAL ? (
          <CryptoFutureCollateral isFocus={isFocus} isTrial={trial} />
        ) : (
          <CryptoFuturesHistoryRunning trial={trial} listContentStyle={styles.running} />
        )}
      </View>
    </CryptoTabPage>
  );
}

const styles = StyleSheet.create({
  history: { width: 40, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  waiting: { opacity: 0 },
  running: { flexGrow: 0, paddingTop: 0, paddingHorizontal: 0 },
});
