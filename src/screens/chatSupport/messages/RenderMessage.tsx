/*
 * Picks the view for a message by its type: cards for quiz, referral and spin wheel, and the
 * ordinary row for the rest. The ordinary row joins avatar, bubble and reactions, marks a pinned
 * message, and shakes when the list has scrolled to it. Its menu opens by a long press or by a
 * button for the keyboard. Avatar and name both depend on `startsRun` with the same arguments, so
 * they appear together.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Pin from 'lucide-react-native/icons/pin';
import { memo } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { ChatMessageType } from '../../../api';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { ChatSupportQuizMessage } from '../cards/ChatSupportQuizMessage';
import { ChatSupportLotteryPromotionMessage, ChatSupportSpinWheelMessage } from '../cards/Promotion';
import { GroupEmoji } from '../reactions/GroupEmoji';
import { KeyButton } from '../shared/KeyButton';
import { SPACING_MESSAGES } from '../shared/sizes';
import { RenderAvatar } from './RenderAvatar';
import { RenderBubble } from './RenderBubble';
import { startsRun } from './runs';
import type { MessageProps } from './types';
import { useShake } from './useShake';

/** A message as people write it. */
function Ordinary(props: MessageProps) {
  const { currentMessage, previousMessage, pinedId, scrollToIndex, setScrollToIndex, onLongPress } = props;
  const { _id, react, user, progress } = currentMessage;
  // Ids are compared as strings, so 12 and '12' match. The check for `undefined` comes first, so
  // that a missing pin never matches.
  const isPined = pinedId !== undefined && String(pinedId) === String(_id);
  const isMarked = scrollToIndex !== undefined && String(scrollToIndex) === String(_id);
  // The callback clears the mark by calling `setScrollToIndex` with nothing, so that the same
  // message can be marked again later.
  const shake = useShake(isMarked, () => setScrollToIndex?.());
  // While the message is being sent there is no menu: `undefined` takes away both the long press
  // and the button.
  const openMenu = progress ? undefined : () => onLongPress?.(currentMessage);
  return (
    <Animated.View style={shake}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        delayLongPress={300}
        onLongPress={openMenu}
        style={[styles.frame, isPined && styles.pined]}
      >
        {isPined && (
          <View style={styles.head}>
            <Pin size={12} color={Colors.buttercup} style={styles.turned} />
            <Text value="chat_support.pin_message.pined" style={styles.headText} />
          </View>
        )}
        <View style={[styles.row, (!isPined || Boolean(react)) && styles.spaced]}>
          <RenderAvatar {...props} />
          <RenderBubble
            {...props}
            name={startsRun(currentMessage, previousMessage, pinedId) ? (user.name ?? '') : undefined}
          />
        </View>
        <GroupEmoji react={react} currentMessage={currentMessage} handleReaction={props.handleReaction} isShowList />
        {openMenu && (
          <KeyButton label={t('chat_support.actions.menu')} onPress={openMenu}>
            <Ellipsis size={20} color={Colors.white} />
          </KeyButton>
        )}
      </Pressable>
    </Animated.View>
  );
}

/** A message of any kind. Announcements of the platform stand for themselves. */
export const RenderMessage = memo((props: MessageProps) => {
  // `memo` compares the props shallowly, so a changed message has to arrive as a new object; one
  // altered in place would not be drawn again.
  const { currentMessage } = props;
  switch (currentMessage.message_type) {
    case ChatMessageType.QUIZ:
      return <ChatSupportQuizMessage currentMessage={currentMessage} />;
    case ChatMessageType.REFERRAL:
      return <ChatSupportLotteryPromotionMessage />;
    case ChatMessageType.SPIN_WHEEL:
      return <ChatSupportSpinWheelMessage />;
    default:
      // Also catches messages without a type.
      return <Ordinary {...props} />;
  }
});

/**
 * A pinned frame brings its own bottom margin, so its row goes without `spaced` unless reactions
 * follow, which then need the gap.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: 20, cursor: 'auto' },
  pined: { marginBottom: SPACING_MESSAGES, paddingVertical: 8, backgroundColor: '#393E46' },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  turned: { transform: [{ rotate: '-90deg' }] },
  headText: { marginLeft: 5, fontSize: 12, color: Colors.buttercup },
  row: { flexDirection: 'row', gap: 10 },
  spaced: { marginBottom: SPACING_MESSAGES },
});
