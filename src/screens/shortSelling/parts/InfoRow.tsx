import { View } from 'react-native';
import { Text } from '../../../components';
import { ShortFormStyles as styles } from '../../../features';

interface InfoRowProps {
  /** A text key, or the text itself. */
  label: string;
  value: string;
}

/** A figure that belongs to a field. */
export const InfoRow = ({ label, value }: InfoRowProps) => (
  <View style={styles.row}>
    <Text value={label} style={styles.rowLabel} />
    <Text originalValue={value} style={styles.rowValue} />
  </View>
);
