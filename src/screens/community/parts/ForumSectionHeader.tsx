/*
 * Draws a small heading followed by a thin line that fills the rest of the row.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { fontFamily } from '../../../theme';

interface ForumSectionHeaderProps {
  /** A text key. */
  title: string;
  /**
   * Passed to the translation as a parameter; titles without a number can leave it out.
   */
  count?: number;
}

/** The title of a section, with a line up to the edge. */
export const ForumSectionHeader = ({ title, count = 0 }: ForumSectionHeaderProps) => (
  <View style={styles.row}>
    <Text role="heading" value={title} i18nParams={{ count }} style={styles.title} />
    <View style={styles.line} />
  </View>
);

/**
 * The title may shrink, while the line keeps at least 20, so a long title wraps before the line
 * disappears.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 26, marginBottom: 12 },
  title: {
    flexShrink: 1,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: '#8F96A6',
  },
  line: { flex: 1, minWidth: 20, height: 1, backgroundColor: '#2C2E35' },
});
