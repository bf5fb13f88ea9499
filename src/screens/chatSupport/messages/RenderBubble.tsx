/*
 * Stacks the parts of one message: head, quoted answer, text, pictures or files, and the row for a
 * failed sending. The state of sending decides how the middle part looks and whether it takes
 * presses. Callbacks from the props are wrapped here so that they receive the whole message.
 */
import { StyleSheet, View } from 'react-native';
import { plainText } from '../../../api';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { useFileWrapSize } from '../shared/sizes';
import { ChatStyle } from '../shared/styles';
import { TimeAgo } from '../shared/TimeAgo';
import { NotSent } from './NotSent';
import { RenderMessageImage } from './RenderMessageImage';
import { RenderReplyMessage } from './RenderReplyMessage';
import { RenderTagMember } from './RenderTagMember';
import { renderMessageText } from './renderMessageText';
import type { MessageProps } from './types';

/** Who has written and when, what they answer, and what they say. `name` is there only where a run begins. */
export function RenderBubble(props: MessageProps & { name?: string }) {
  // An empty `name` still draws the head with tag and time; `undefined` is what leaves it out.
  const { currentMessage: message, name, userID, fromAdmin, onScrollToIndex, onLongPress } = props;
  const { parent, progress = false, failed = false } = message;
  // A failure outranks `progress`: with both set, the message is not dimmed, and the pictures get
  // a copy with `progress` false so that they show no spinner. While sending, the part is read out
  // as one element, and a message without text is announced by the sending label alone, without a
  // trailing colon.
  const isSending = progress && !failed;
  const width = useFileWrapSize();
  return (
    <View style={{ width }}>
      {name !== undefined && (
        <View style={styles.head}>
          <Text
            originalValue={name.toLowerCase()}
            numberOfLines={1}
            ellipsizeMode="head"
            style={ChatStyle.chatUserName}
          />
          <RenderTagMember {...message} />
          <TimeAgo time={message.createdAt} isAfterName />
        </View>
      )}
      <RenderReplyMessage
        id={parent._id}
        parentName={parent.name}
        content={parent.content}
        images={parent.images}
        onScrollTo={onScrollToIndex}
        userID={userID}
      />
      <View
        accessible={isSending}
        aria-label={
          isSending ? [t('chat_support.sending'), plainText(message.text)].filter(Boolean).join(': ') : undefined
        }
        style={isSending && styles.sending}
        pointerEvents={progress ? 'none' : 'auto'}
      >
        {renderMessageText(message, { userID, fromAdmin })}
        <RenderMessageImage
          currentMessage={failed ? { ...message, progress: false } : message}
          onLongPress={() => onLongPress?.(message)}
        />
      </View>
      {failed && (
        <NotSent
          message={message}
          onRetry={() => props.onRetry?.(message)}
          onDiscard={() => props.onDiscard?.(message)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 5 },
  sending: { opacity: 0.5 },
});
