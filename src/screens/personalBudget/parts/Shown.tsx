import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Loaded } from '../../../api';
import { ActivityIndicator, LoadFailed } from '../../../components';
import { Colors } from '../../../theme';

interface ShownProps<Data> {
  of: Loaded<Data>;
  /** Draws an answer; nothing is said of an empty list before there is one. */
  children: (data: Data) => ReactNode;
  theme?: 'light' | 'dark';
}

/** One part of a page with its faces: on its way, not to be had, there. */
export function Shown<Data>({ of: { data, failed, reload }, children, theme }: ShownProps<Data>) {
  if (data !== undefined) return children(data);
  if (failed) return <LoadFailed theme={theme} onRetry={() => void reload()} />;
  return (
    <View style={styles.waiting}>
      <ActivityIndicator color={theme === 'dark' ? Colors.white : Colors.mariner} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
});
