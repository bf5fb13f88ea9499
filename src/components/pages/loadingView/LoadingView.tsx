import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../i18n';
import { lateView } from '../../../platform/lateScripts';

// The scene weighs more than most screens that wait behind it.
const LoadingScene = lateView(async () => (await import('./LoadingScene')).LoadingScene);

/** The page's loader: it fills the space that it is given. */
export function LoadingView({ theme = 'dark' }: { theme?: 'light' | 'dark' }) {
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={t('common.loading')} style={styles.container}>
      <Suspense fallback={null}>
        <LoadingScene theme={theme} />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, minHeight: 80, alignItems: 'center', justifyContent: 'center' },
});
