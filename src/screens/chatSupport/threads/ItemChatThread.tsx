import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ChatListMessage } from '../../../api';
import { Text } from '../../../components';
import { ThreadMessage } from './ThreadMessage';

interface ItemChatThreadProps {
  message: ChatListMessage;
  style?: StyleProp<ViewStyle>;
  /** Sends it again when it did not arrive. */
  onRetry?: () => void;
}

/** One message of a thread. */
export const ItemChatThread = ({ message, style, onRetry }: ItemChatThreadProps) => {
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
      {failed && <Text role="button" value="chat_support.not_sent" onPress={onRetry} style={styles.failed} />}
    </View>
  );
};

const styles = StyleSheet.create({
  failed: {
    alignSelf: 'flex-start',
    marginLeft: 46,
    paddingVertical: 10,
    fontSize: 13,
    color: '#FF8A80',
    textDecorationLine: 'underline',
  },
});
