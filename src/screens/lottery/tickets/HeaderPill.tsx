import { StyleSheet } from 'react-native';
import { FilledButton } from '../../../components';

/** Changes the way in which numbers are found, at the right of the header. */
export const HeaderPill = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <FilledButton
    title={title}
    colors={['#2E6FD0', '#465FF7']}
    corner={22}
    titleStyle={styles.title}
    onPress={onPress}
    style={styles.pill}
  />
);

const styles = StyleSheet.create({ pill: { width: 'auto', minHeight: 44 }, title: { fontSize: 13 } });
