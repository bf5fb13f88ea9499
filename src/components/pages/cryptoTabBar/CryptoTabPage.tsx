import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Loaded } from '../../../api/useLoad';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { Colors, MainHorizontal } from '../../../theme';
import { Link } from '../../buttons/link';
import { Text } from '../../display/text';

interface CryptoTabPageProps {
  /** What the page tells. Until each of them has come or failed, the whole crypto tab is covered. */
  loads: Loaded<unknown>[];
  /** Asks for everything again; for `loads` alone unless something else is named. */
  onRefresh?: () => Promise<unknown>;
  setLoading: (isLoading: boolean) => void;
  children: ReactNode;
}

/** What one of the tabs inside the crypto tab shows, pulled down to load it again. */
export function CryptoTabPage({ loads, onRefresh, setLoading, children }: CryptoTabPageProps) {
  const refresh = onRefresh ?? (() => Promise.all(loads.map(({ reload }) => reload())));
  const [isPulled, setPulled] = useState(false);
  const pull = async () => {
    setPulled(true);
    await refresh();
    setPulled(false);
  };

  const isWaiting = loads.some(({ data, failed }) => data === undefined && !failed);
  useEffect(() => {
    if (!isWaiting) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isWaiting, setLoading]);

  const failed = loads.filter((load) => load.failed);
  const isMissing = failed.some(({ data }) => data === undefined);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      refreshControl={
        <RefreshControl
          refreshing={isPulled}
          onRefresh={() => void pull()}
          title={t(isPulled ? 'common.loading' : 'common.pull_to_refresh')}
          tintColor={Colors.white}
          titleColor={Colors.white}
        />
      }
    >
      {failed.length > 0 && !isWaiting && (
        <View role="alert" style={styles.failed}>
          <Text value={isMissing ? 'common.load_failed' : 'common.refresh_failed'} style={styles.failedText} />
          <Link
            text="common.button.try_again"
            onPress={() => void refresh()}
            style={styles.again}
            containerStyle={styles.start}
          />
        </View>
      )}
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  failed: { marginBottom: 12, paddingHorizontal: MainHorizontal, rowGap: 4 },
  failedText: { fontSize: 13, lineHeight: 18, color: Colors.cadetBlue },
  again: { color: Colors.white },
  start: { justifyContent: 'flex-start' },
});
