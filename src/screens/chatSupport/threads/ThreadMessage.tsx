/*
 * Draws a message of a thread: the avatar on the left, and beside it the name with the time, the
 * text and the images. Both the list of threads and the single messages of a thread are built on
 * it, so the props are optional, and text or images that are missing or empty are left out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar, Text } from '../../../components';
import { MessageParser } from '../messages/MessageParser';
import { RenderMessageImage } from '../messages/RenderMessageImage';
import { faceOf } from '../shared/faces';
import { AvatarMessageSize, avatarConner } from '../shared/sizes';
import { ChatStyle } from '../shared/styles';
import { TimeAgo } from '../shared/TimeAgo';

interface ThreadMessageProps {
  name?: string;
  avatar?: string;
  /**
   * When it is missing, as in the list of threads, the avatar gets what `faceOf` makes of the
   * name. `??` lets a 0 or an empty string through.
   */
  userID?: number | string;
  createdAt?: string;
  text?: string;
  /** Addresses with "|" between them. */
  image?: string;
  /**
   * Still being sent: dims the whole row to half and is passed on to the images.
   */
  progress?: boolean;
  /** Nothing in it can be pressed. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Who has said what in a thread. */
export const ThreadMessage = (props: ThreadMessageProps) => (
  <View style={[styles.row, props.progress && styles.sending, props.style]}>
    <Avatar
      size={AvatarMessageSize}
      name={props.name}
      img={props.avatar}
      userID={props.userID ?? faceOf(props.name)}
      containerStyle={{ borderRadius: avatarConner }}
    />
    <View style={styles.words}>
      <View style={styles.head}>
        <Text originalValue={props.name} numberOfLines={1} style={ChatStyle.chatUserName} />
        <TimeAgo time={props.createdAt} isAfterName />
      </View>
      {Boolean(props.text) && (
        <MessageParser message={props.text} disabled={props.disabled} containerStyle={styles.text} />
      )}
      {Boolean(props.image) && <RenderMessageImage currentMessage={{ image: props.image, progress: props.progress }} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 8 },
  sending: { opacity: 0.5 },
  words: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 3 },
  text: { fontSize: 15, lineHeight: 20, color: '#D8D8D7', overflow: 'hidden' },
});
