/*
 * Draws one message of a thread through `ThreadMessage` and, when sending it has failed, puts a
 * `NotSent` notice below it with the ways to retry or discard.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { NotSent } from '../messages/NotSent';
import { ThreadMessage } from './ThreadMessage';

interface ItemChatThreadProps {
  message: ChatListMessage;
  style?: StyleProp<ViewStyle>;
  /** Sends it again when it did not arrive. */
  onRetry?: () => void;
  onDiscard?: () => void;
}

/** One message of a thread. */
export const ItemChatThread = ({ message, style, onRetry, onDiscard }: ItemChatThreadProps) => {
  // `failed` outranks `progress`: a message with both set is drawn at full strength, not dimmed as
  // if it were still on its way.
  const { user, createdAt, text, image, progress, failed } = message;
  return (
    <View style={style}>
      <ThreadMessage
        name={user.name}
        avatar={user.avatar}
        userID={user._id}
        createdAt={createdAt}
        text={text}
        image={image}
        progress={progress && !failed}
      />
      {failed && (
        <View style={styles.failed}>
          <NotSent message={message} onRetry={onRetry} onDiscard={onDiscard} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ failed: { marginLeft: 46 } });
