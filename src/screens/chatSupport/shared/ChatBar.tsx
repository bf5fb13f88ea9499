/*
 * Lays out a bar in two parts: a pressable one that holds the title with the children below it,
 * and whatever the caller puts to its right. It has no state.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';

interface ChatBarProps {
  /** A text key. */
  title: string;
  onPress: () => void;
  children: ReactNode;
  /**
   * Stands beside the Pressable, not in it, so a control here takes its own presses without
   * running `onPress`.
   */
  right: ReactNode;
}

/** What stands between the header of a conversation and its messages. */
export const ChatBar = ({ title, onPress, children, right }: ChatBarProps) => (
  <View style={styles.bar}>
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.words, pressed && styles.pressed]}>
      <Text value={title} style={styles.title} />
      {children}
    </Pressable>
    {right}
  </View>
);

/**
 * `flex: 1` gives the words all the width that `right` leaves, and that whole area can be pressed.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingLeft: 20,
    paddingRight: 12,
    borderBottomWidth: 1,
    borderBottomColor: '#2B2E35',
    backgroundColor: '#1C1D21',
  },
  words: { flex: 1, paddingVertical: 8 },
  pressed: { opacity: 0.7 },
  title: { marginBottom: 2, fontFamily: fontFamily.primary.semiBold, fontSize: 12, color: Colors.buttercup },
});
