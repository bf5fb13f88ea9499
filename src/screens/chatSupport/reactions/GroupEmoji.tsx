/*
 * Turns the reactions of a message, which arrive as a text, into a wrapping row of chips that ends
 * with the one for adding. The outer component parses the text, and the inner one keeps the codes
 * that the emoji selector gives back. A press goes to the caller with the code and the message. A
 * long press, where allowed, stores the code in state, which mounts the sheet of reactors until it
 * reports that it has closed.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type ChatListMessage, type ChatReaction, reactionsIn } from '../../../api';
import { useEmojisAmong } from '../../../features/emoji/emojiSelector';
import { MainHorizontal } from '../../../theme';
import { AvatarMessageSize, SPACING_MESSAGES, useChatWidth } from '../shared/sizes';
import { iconAdd } from './emojis';
import { ItemEmoji } from './ItemEmoji';
import { ReactorSheet } from './ReactorSheet';

export interface GroupEmojiProps {
  /** The reactions as a text. */
  react?: string;
  /**
   * Is also called with `iconAdd`, when the last chip is pressed, so the caller has to tell that
   * apart from the code of an emoji.
   */
  handleReaction?: (code: string, message: ChatListMessage) => void;
  currentMessage: ChatListMessage;
  containerStyle?: StyleProp<ViewStyle>;
  itemStyle?: { wrap?: StyleProp<ViewStyle>; icon?: StyleProp<TextStyle> };
  /** A long press shows who has reacted. */
  isShowList?: boolean;
}

/**
 * Between chips and between their rows. A chip is a fifth of the row after five gaps are taken
 * off: a row of 420 gives (420 - 40) / 5 = 76, and five chips with four gaps take 412, so they fit
 * on one line.
 */
const gap = 8;

/** The reactions to a message, and the way to add one. */
export function GroupEmoji(props: GroupEmojiProps) {
  const reactions = reactionsIn(props.react);
  // Without reactions `Chips` isn't mounted, so its hooks don't run for such messages.
  return reactions.length > 0 && <Chips {...props} reactions={reactions} />;
}

function Chips({ reactions, ...props }: GroupEmojiProps & { reactions: ChatReaction[] }) {
  const { handleReaction, currentMessage, containerStyle, itemStyle, isShowList = false } = props;
  const [asked, setAsked] = useState<string>();
  const width = useChatWidth() - 3 * MainHorizontal - 20;
  const shown = useEmojisAmong(reactions.map(({ c }) => c));
  // When none of the codes can be drawn, the chip for adding is left out as well.
  if (!shown.length) return null;
  return (
    <View style={[styles.row, { maxWidth: width }, containerStyle]}>
      {[...reactions.filter(({ c }) => shown.includes(c)), { c: iconAdd, v: 0 }].map((item) => (
        <ItemEmoji
          key={item.c}
          item={item}
          onPress={() => handleReaction?.(item.c, currentMessage)}
          onLongPress={isShowList ? () => setAsked(item.c) : undefined}
          itemStyle={{ ...itemStyle, wrap: [{ width: (width - 5 * gap) / 5 }, itemStyle?.wrap] }}
        />
      ))}
      {asked && <ReactorSheet id={currentMessage._id} emojiSelect={asked} onClosed={() => setAsked(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap,
    marginLeft: AvatarMessageSize + 10,
    marginBottom: SPACING_MESSAGES,
  },
});
