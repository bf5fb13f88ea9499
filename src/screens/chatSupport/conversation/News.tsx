import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type ChatListMessage, plainText } from '../../../api';
import { Text } from '../../../components';
import { useSpoken } from '../../../components/display/text';
import { useFront } from '../live/useFront';

/** Tells those who hear the screen what somebody else has just written. Over the lock nothing is read out. */
export function News({ newest, userID }: { newest?: ChatListMessage; userID?: number | string }) {
  const [known, setKnown] = useState(newest?._id);
  const [isThere, setThere] = useState(true);
  useFront(
    () => setThere(true),
    () => {
      setKnown(newest?._id);
      setThere(false);
    },
  );
  const isNews = isThere && newest && newest._id !== known && String(newest.senderId) !== String(userID);
  const text = isNews ? `${newest.user.name ?? ''}: ${plainText(newest.text)}` : '';
  useSpoken(text);
  return (
    <Text aria-live="polite" style={styles.heard}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  /** Without a size, screen readers would pass it over. */
  heard: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
