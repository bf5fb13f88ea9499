import { StyleSheet } from 'react-native';
import { NewOrderItem, Text } from '../../../components';
import type { TextKey } from '../../../i18n';

interface DetailRowProps {
  label: TextKey;
  /** Shown as it is: names, notes and addresses are other people's words. */
  value: string;
  /** Long: it wraps within half of the line. */
  isHalf?: boolean;
}

/** One line of a detail. */
export const DetailRow = ({ label, value, isHalf = false }: DetailRowProps) => (
  <NewOrderItem
    horizontal
    label={label}
    labelStyle={styles.label}
    renderValue={(style) => <Text selectable originalValue={value} style={[style, isHalf && styles.half]} />}
  />
);

const styles = StyleSheet.create({
  label: { flexShrink: 0 },
  half: { maxWidth: '50%' },
});
