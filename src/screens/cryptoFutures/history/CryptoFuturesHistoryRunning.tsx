/*
 * Lists the running positions of one kind of money and keeps them fresh: they load at first, again
 * on a return to the screen, and when the list is pulled down. A failed reload leaves the known
 * positions standing and adds a link to try again.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useRunningFutures } from '../../../api';
import { Link, ListEmpty, LoadFailed, LoadingPage } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { Colors, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { CryptoFuturesOrderItemRunning } from '../running/CryptoFuturesOrderItemRunning';

interface RunningListProps {
  /** Those with demo money. */
  trial?: boolean;
  /**
   * Applied after the list's own spacing, so a parent can override it.
   */
  listContentStyle?: StyleProp<ViewStyle>;
}

/** The positions that run, each with its live result. */
export function CryptoFuturesHistoryRunning({ trial = false, listContentStyle }: RunningListProps) {
  const { data, loading, failed, reload } = useRunningFutures(trial);
  // A limit may have been met meanwhile.
  useReturn(() => void reload());
  // Kept apart from `loading`, so that a reload on return doesn't show the sign of a pull.
  const [isPulled, setPulled] = useState(false);
  // Waits for the reload, so the sign stays as long as the load takes.
  const pull = async () => {
    setPulled(true);
    await reload();
    setPulled(false);
  };

  // Without data there is either a failure or a wait. An empty array is an answer, and gets the
  // message that there are no orders.
  return (
    <ScrollView
      style={styles.list}
      contentContainerStyle={[styles.content, listContentStyle]}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      refreshControl={
        <RefreshControl
          refreshing={isPulled}
          onRefresh={() => void pull()}
          title={t('common.loading')}
          tintColor={Colors.white}
          titleColor={Colors.white}
        />
      }
    >
      {!data && (failed ? <LoadFailed theme="dark" onRetry={reload} /> : <LoadingPage />)}
      {data && failed && !loading && (
        <Link text="common.refresh_failed" onPress={() => void reload()} style={styles.again} />
      )}
      {data?.length === 0 && <ListEmpty description="crypto_futures.history.no_open_order" theme="dark" />}
      {data?.map((order) => (
        <CryptoFuturesOrderItemRunning key={order.id} order={order} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: {
    flexGrow: 1,
    rowGap: 5,
    paddingTop: 20,
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  again: { color: Colors.white },
});
