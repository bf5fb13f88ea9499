/*
 * Draws the avatar beside a message where a run begins, and an empty slot of the same width
 * elsewhere, so that the bubbles of a run stay in line.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components';
import { AvatarMessageSize, avatarConner } from '../shared/sizes';
import { openDirect } from './links';
import { startsRun } from './runs';
import type { MessageProps } from './types';

/** Whose message it is. Support opens a customer's own conversation with it. */
export function RenderAvatar({ currentMessage, previousMessage, pinedId, fromAdmin }: MessageProps) {
  if (!startsRun(currentMessage, previousMessage, pinedId)) return <View style={styles.slot} />;
  const { user, senderId } = currentMessage;
  const picture = (
    <Avatar
      size={AvatarMessageSize}
      name={user.name}
      img={user.avatar}
      userID={user._id}
      containerStyle={styles.round}
    />
  );
  // The avatar becomes a button when the reader is support, the writer is not, and there is a
  // `senderId` to open; otherwise it is a plain picture.
  const opens = fromAdmin && !user.fromAdmin && Boolean(senderId);
  if (!opens) return <View style={styles.slot}>{picture}</View>;
  return (
    <Pressable role="button" aria-label={user.name} onPress={() => openDirect(senderId)} style={styles.slot}>
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  slot: { width: AvatarMessageSize, minHeight: 1 },
  round: { borderRadius: avatarConner },
});
