import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';

interface NotSentProps {
  onRetry?: () => void;
  onDiscard?: () => void;
}

/** What can be done with a message that did not arrive. */
export const NotSent = ({ onRetry, onDiscard }: NotSentProps) => (
  <View style={styles.row}>
    <Text role="button" value="chat_support.not_sent" aria-live="polite" onPress={onRetry} style={styles.text} />
    <Text role="button" value="common.button.delete" onPress={onDiscard} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  text: { paddingVertical: 10, fontSize: 13, color: '#FF8A80', textDecorationLine: 'underline' },
});
