import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { MyLogo } from '../components';
import { isLocked } from '../navigation/navigationRef';
import { appState } from '../platform/appState';
import { WindowLayer } from '../platform/windowLayer';
import { useAccount } from '../store';
import { Colors } from '../theme';

const follow = (changed: () => void) => {
  const subscription = appState.subscribe(changed);
  return () => subscription.remove();
};
/** The lock needs no curtain, and would be hidden while the phone asks for a face. */
const isNeeded = () => ['inactive', 'background'].includes(appState.current()) && !isLocked();

/**
 * Phones show a picture of the application among the open ones, and it again for a moment when somebody comes back. Who
 * locks it wants neither seen.
 */
export function Curtain() {
  const locks = useAccount('enabledBiometry');
  const isDrawn = useSyncExternalStore(follow, isNeeded);
  if (!locks || !isDrawn) return null;
  return (
    <WindowLayer passive>
      <View testID="curtain" style={styles.curtain}>
        <MyLogo size={56} />
      </View>
    </WindowLayer>
  );
}

const styles = StyleSheet.create({
  curtain: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.codGray16 },
});
