/*
 * Shows the customer's coins as one scrolling tab: the totals on top and the list below, or a
 * retry notice when the request failed and there is nothing to show. Pulling down and retrying run
 * the same reload. While that runs, or while the first data is on its way, the busy state goes up
 * through setLoading; the loading prop coming down only affects the totals.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { refreshBalances, useCoins } from '../../../api';
import { LoadFailed } from '../../../components';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { Colors } from '../../../theme';
import { CryptoBalance } from './CryptoBalance';
import { CryptoList } from './CryptoList';

interface CoinBalanceProps {
  /** The crypto tab is in front. */
  isFocus?: boolean;
  /** Covers the whole tab. */
  setLoading: (isLoading: boolean) => void;
  loading?: boolean;
}

/** What the customer holds of every coin. */
export function CoinBalance({ isFocus, setLoading, loading }: CoinBalanceProps) {
  const coins = useCoins();
  const [isPulled, setPulled] = useState(false);
  const reload = async () => {
    setPulled(true);
    await coins.reload();
    setPulled(false);
  };

  // Coins may have come in while something else was open.
  useEffect(() => {
    if (isFocus) void refreshBalances();
  }, [isFocus]);

  // A refresh in the background doesn't count once there is data, so the list stays in view during
  // it.
  const isBusy = isPulled || (coins.loading && !coins.data);
  useEffect(() => {
    setLoading(isBusy);
    // Without this the tab could stay covered after the component has gone in the middle of a
    // load.
    return () => setLoading(false);
  }, [isBusy, setLoading]);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl
          // The tab's own loader shows that something comes.
          refreshing={false}
          onRefresh={reload}
          title={t('common.pull_to_refresh')}
          tintColor={Colors.white}
          titleColor={Colors.white}
        />
      }
    >
      {coins.failed && !coins.data ? (
        <LoadFailed theme="dark" onRetry={reload} />
      ) : (
        <>
          <CryptoBalance collaterals={coins.data ?? []} loading={loading || !coins.data} />
          {coins.data && <CryptoList collaterals={coins.data} isFocus={isFocus} />}
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
