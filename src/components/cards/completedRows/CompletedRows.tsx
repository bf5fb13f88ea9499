import { StyleSheet, View } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Text } from '../../display/text';

interface CompletedRow {
  /** A text key, or the text itself. */
  label: string;
  /** Shown as it is; a row without any is left out. */
  value?: string | number | null;
}

/** What has been ordered, on the dark screen that ends an order. */
export const CompletedRows = ({ rows }: { rows: readonly CompletedRow[] }) => (
  <View style={styles.card}>
    {rows
      .filter(({ value }) => value !== undefined && value !== null && value !== '')
      .map(({ label, value }, index) => (
        <View key={label} style={[styles.row, index > 0 && styles.line]}>
          <Text value={label} style={styles.label} />
          <Text originalValue={value} style={styles.value} />
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: MainHorizontal,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.white11,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 20, paddingVertical: 14 },
  line: { borderTopWidth: 1, borderTopColor: Colors.white11 },
  label: { color: Colors.cadetBlue, lineHeight: 20 },
  value: {
    // An address breaks within this width.
    flex: 1,
    textAlign: 'right',
    lineHeight: 20,
    color: Colors.white,
    fontFamily: fontFamily.primary.medium,
  },
});
