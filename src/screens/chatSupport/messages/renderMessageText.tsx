/*
 * Chooses what stands for a message's content: a card for a lottery, a bubble of parsed text for
 * the others, and nothing for a message without text. It uses no hooks itself, so it can be called
 * as a plain function, also conditionally.
 */
import { StyleSheet, View } from 'react-native';
import { type ChatListMessage, ChatMessageType } from '../../../api';
import { ChatSupportLottery } from '../cards/ChatSupportLottery';
import { MessageParser } from './MessageParser';

interface Reader {
  userID?: number | string;
  fromAdmin?: boolean;
}

/** What a bubble says. */
export function renderMessageText(message: ChatListMessage, { userID, fromAdmin }: Reader) {
  // Comes before the check of the text, so that a lottery without any text still gets its card.
  if (message.message_type === ChatMessageType.LOTTERY) return <ChatSupportLottery currentMessage={message} />;
  if (!message.text) return null;
  return (
    <View style={styles.bubble}>
      <MessageParser message={message.text} userID={userID} fromAdmin={fromAdmin} containerStyle={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: '#222222',
    // Letters can carry accents as high as the screen: nobody else's name shall be covered.
    overflow: 'hidden',
  },
  text: { fontSize: 15, lineHeight: 20, color: '#D8D8D7' },
});
