/*
 * Draws the head of a section that can be folded. It holds no state: the parent keeps `collapse`
 * and changes it on a press.
 */
import { Pressable, StyleSheet } from 'react-native';
import { ArrowAnimation, Text } from '../../../components';
import { fontFamily } from '../../../theme';

interface SectionHeaderProps {
  title: string;
  /**
   * True while the content is hidden; the arrow and `aria-expanded` want the opposite, hence the
   * negations.
   */
  collapse: boolean;
  onPress: () => void;
}

/** The name of a category: a press hides what is in it, and shows it again. */
export const SectionHeader = ({ title, collapse, onPress }: SectionHeaderProps) => (
  <Pressable
    role="button"
    aria-expanded={!collapse}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text originalValue={title} style={styles.title} />
    <ArrowAnimation isExpand={!collapse} iconFill="#8F96A6" />
  </Pressable>
);

/**
 * Capitals come from the style alone, so the title keeps its own spelling. It shrinks when long,
 * which leaves the arrow its room.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 14,
    paddingHorizontal: 20,
  },
  pressed: { opacity: 0.7 },
  title: {
    flexShrink: 1,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: '#AEB4C2',
  },
});
