/*
 * Frames a set of samples: a small title in capitals above the children, on a white or a dark
 * ground. Both flags are off unless the caller sets them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';

interface GroupProps {
  name: string;
  /**
   * Changes only the ground and the title; children must be given their own dark theme or light
   * text.
   */
  isDark?: boolean;
  /** Reaches the edges of the sheet. */
  isWide?: boolean;
  children: ReactNode;
}

/**
 * Later styles win, so the dark ones override the white ground and title colour. A false entry is
 * ignored by React Native, which is how isWide drops the padding and also the gap between
 * children.
 */
export const Group = ({ name, isDark = false, isWide = false, children }: GroupProps) => (
  <View style={[styles.group, isDark && styles.dark]}>
    <Text originalValue={name} style={[styles.name, isDark && styles.light]} />
    <View style={!isWide && styles.inside}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  group: { paddingVertical: 20, backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.codGray16 },
  name: {
    marginHorizontal: 20,
    marginBottom: 12,
    fontFamily: fontFamily.primary.bold,
    fontSize: 11,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: Colors.manatee1,
  },
  light: { color: Colors.cadetBlue },
  inside: { paddingHorizontal: 20, gap: 12 },
});
