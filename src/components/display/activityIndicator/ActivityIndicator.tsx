/*
 * Shows React Native's own spinner with a spoken label, except on Android, where a bundled
 * animation plays in a square of 20 points instead.
 */
import { Platform, ActivityIndicator as Spinner } from 'react-native';
import { Animations } from '../../../assets/animations';
import { t } from '../../../i18n';
import { ScenePlayer } from '../../../platform/scenePlayer';

/** The small sign that something is on its way. */
export function ActivityIndicator({ color }: { color?: string }) {
  if (Platform.OS !== 'android') return <Spinner color={color} accessibilityLabel={t('common.loading')} />;
  return (
    <ScenePlayer source={Animations.spring} duration={700} style={{ width: 20, height: 20, alignSelf: 'center' }} />
  );
}
