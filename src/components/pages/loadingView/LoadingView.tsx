import { Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../i18n';
import { lateView } from '../../../platform/lateScripts';
import { Colors } from '../../../theme';
import { ActivityIndicator } from '../../display/activityIndicator';
import { useTimer } from '../hooks/useTimer';

// The scene weighs more than most screens that wait behind it.
const LoadingScene = lateView(async () => (await import('./LoadingScene')).LoadingScene);

/** Usually the scene is there before anybody misses it. */
const patience = 300;

/** On a slow line the scene's script is as late as what the page waits for. */
function BeforeScene({ theme }: { theme: 'light' | 'dark' }) {
  const [isMissed, setMissed] = useState(false);
  const timer = useTimer();
  useEffect(() => timer.start(() => setMissed(true), patience), [timer]);
  return (
    isMissed && (
      <View aria-hidden>
        <ActivityIndicator color={theme === 'dark' ? Colors.white : undefined} />
      </View>
    )
  );
}

/** The page's loader: it fills the space that it is given. */
export function LoadingView({ theme = 'dark' }: { theme?: 'light' | 'dark' }) {
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={t('common.loading')} style={styles.container}>
      <Suspense fallback={<BeforeScene theme={theme} />}>
        <LoadingScene theme={theme} />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, minHeight: 80, alignItems: 'center', justifyContent: 'center' },
});
