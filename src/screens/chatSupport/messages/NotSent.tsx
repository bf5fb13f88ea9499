/*
 * Shows the row under a failed message: retry and delete as pressable texts, and a full-width
 * notice when the message lacks its files. Which of them appear depends on `lacksFiles` and
 * `text`, while the work itself is left to the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { Text } from '../../../components';

interface NotSentProps {
  /**
   * With `lacksFiles` set and no text, nothing remains that could be sent again, so the retry is
   * left out and just the notice and delete stay.
   */
  message: ChatListMessage;
  onRetry?: () => void;
  onDiscard?: () => void;
}

/** What can be done with a message that did not arrive. */
export const NotSent = ({ message: { lacksFiles, text }, onRetry, onDiscard }: NotSentProps) => (
  <View style={styles.row}>
    {lacksFiles && <Text value="chat_support.files_lost" style={styles.lost} />}
    {(text || !lacksFiles) && (
      <Text role="button" value="chat_support.not_sent" aria-live="polite" onPress={onRetry} style={styles.text} />
    )}
    <Text role="button" value="common.button.delete" onPress={onDiscard} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  lost: { width: '100%', paddingTop: 10, fontSize: 13, color: '#FF8A80' },
  text: { paddingVertical: 10, fontSize: 13, color: '#FF8A80', textDecorationLine: 'underline' },
});
