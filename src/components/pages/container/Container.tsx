import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../../../theme';

interface ContainerProps {
  containerStyle?: StyleProp<ViewStyle>;
  theme?: 'light' | 'dark';
  children?: ReactNode;
}

/** A column that keeps its first child at the top and its last at the bottom. */
export function Container({ containerStyle, theme, children }: ContainerProps) {
  return <View style={[styles.container, containerStyle, theme === 'dark' && styles.dark]}>{children}</View>;
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'space-between' },
  dark: { backgroundColor: Colors.mineShaft22 },
});
