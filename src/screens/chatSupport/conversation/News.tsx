import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type ChatListMessage, plainText } from '../../../api';
import { Text } from '../../../components';
import { useSpoken } from '../../../components/display/text';
import { useFront } from '../live/useFront';

interface NewsProps {
  /** The newest first. */
  messages: ChatListMessage[];
  userID?: number | string;
}

/** Tells those who hear the screen what others have just written. Over the lock nothing is read out. */
export function News({ messages, userID }: NewsProps) {
  const newest = messages[0]?._id;
  const [told, setTold] = useState({ newest, text: '' });
  const [isThere, setThere] = useState(true);
  useFront(
    () => setThere(true),
    () => setThere(false),
  );
  if (isThere && newest !== told.newest) {
    const news = messages.filter(
      ({ _id, senderId }) => Number(_id) > Number(told.newest ?? 0) && String(senderId) !== String(userID),
    );
    const lines = news.map(({ user, text }) => `${user.name ?? ''}: ${plainText(text)}`);
    setTold({ newest, text: lines.reverse().join('\n') });
  }
  useSpoken(told.text);
  return (
    <Text aria-live="polite" style={styles.heard}>
      {told.text}
    </Text>
  );
}

const styles = StyleSheet.create({
  /** Without a size, screen readers would pass it over. */
  heard: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
