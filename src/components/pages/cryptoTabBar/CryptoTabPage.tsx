import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { Colors, MainHorizontal } from '../../../theme';
import { Link } from '../../buttons/link';
import { Text } from '../../display/text';

interface CryptoTabPageProps {
  /** Asks for everything again. */
  onRefresh: () => Promise<unknown>;
  /** Nothing is known yet: the whole crypto tab is covered. */
  isWaiting: boolean;
  setLoading: (isLoading: boolean) => void;
  /** Some of the figures could not be loaded. */
  isMissing?: boolean;
  children: ReactNode;
}

/** What one of the tabs inside the crypto tab shows, pulled down to load it again. */
export function CryptoTabPage(props: CryptoTabPageProps) {
  const { onRefresh, isWaiting, setLoading, isMissing = false, children } = props;
  const [isPulled, setPulled] = useState(false);
  const pull = async () => {
    setPulled(true);
    await onRefresh();
    setPulled(false);
  };
  useEffect(() => {
    if (!isWaiting) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isWaiting, setLoading]);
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
      {isMissing && !isWaiting && (
        <View role="alert" style={styles.missing}>
          <Text value="common.load_failed" style={styles.missingText} />
          <Link
            text="common.button.try_again"
            onPress={() => void onRefresh()}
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
  missing: { marginBottom: 12, paddingHorizontal: MainHorizontal, rowGap: 4 },
  missingText: { fontSize: 13, lineHeight: 18, color: Colors.cadetBlue },
  again: { color: Colors.white },
  start: { justifyContent: 'flex-start' },
});
