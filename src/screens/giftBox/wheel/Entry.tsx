/*
 * Draws a right-aligned label with an icon beside it and hands a press on to its caller. It keeps
 * no state and knows nothing of where the press leads.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { Drawing } from '../../../assets/images';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

interface EntryProps {
  label: TextKey;
  /**
   * A component, not an element. It is renamed to Icon where it is unpacked, because JSX takes a
   * lower-case tag for a built-in element.
   */
  icon: Drawing;
  /**
   * Stops presses and dims the row to the same 0.6 as a press does.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** A way from the wheel to what explains it. */
export const Entry = ({ label, icon: Icon, disabled = false, onPress }: EntryProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, (pressed || disabled) && styles.dimmed]}
  >
    <Text value={label} style={styles.text} />
    <Icon width={36} height={36} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', columnGap: 8 },
  dimmed: { opacity: 0.6 },
  text: {
    flexShrink: 1,
    textAlign: 'right',
    fontFamily: fontFamily.primary.bold,
    fontSize: 13,
    lineHeight: 18,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: Colors.white,
  },
});
