import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Loaded } from '../../../api';
import { Colors } from '../../../theme';
import { ActivityIndicator } from '../../display/activityIndicator';
import { LoadFailed } from '../loadFailed';

interface ShownProps<Data> {
  of: Pick<Loaded<Data>, 'data' | 'failed' | 'reload'>;
  /** Draws an answer; nothing is said of an empty list before there is one. */
  children: (data: Data) => ReactNode;
  theme?: 'light' | 'dark';
  /** The room that is kept for it. */
  minHeight?: number;
}

/** One part of a page with its faces: on its way, not to be had, there. */
export function Shown<Data>({ of: { data, failed, reload }, children, theme, minHeight = 120 }: ShownProps<Data>) {
  if (data !== undefined) return children(data);
  if (failed) return <LoadFailed theme={theme} onRetry={() => void reload()} containerStyle={{ minHeight }} />;
  return (
    <View style={[styles.waiting, { minHeight }]}>
      <ActivityIndicator color={theme === 'dark' ? Colors.white : Colors.mariner} />
    </View>
  );
}

const styles = StyleSheet.create({ waiting: { alignItems: 'center', justifyContent: 'center' } });
