/*
 * Draws the reactions to a text as a wrapping row of pills, with a button for adding another at
 * the end. Existing pills and the add button call the same handleReaction with the emoji's name,
 * so the caller decides whether that adds or removes one.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ForumReaction } from '../../../api';
import { useEmojisAmong } from '../../../features/emoji/emojiSelector';
import { EmojiItem } from './EmojiItem';
import { EmojiItemAdd, type EmojiItemAddProps } from './EmojiItemAdd';

/**
 * The add button's style is named btnAddEmojiStyle here, which is why btnStyle is taken out.
 */
interface GroupEmojiProps extends Omit<EmojiItemAddProps, 'btnStyle'> {
  interactions?: ForumReaction[];
  /** What the reader has reacted with. */
  userInteractions: string[];
  onLongPress?: (emoji: string) => void;
  showAddEmoji?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  emojiContainerStyle?: StyleProp<ViewStyle>;
  emojiStyle?: StyleProp<TextStyle>;
  btnAddEmojiStyle?: StyleProp<ViewStyle>;
}

/** The reactions to a text, and the way to add one. */
export function GroupEmoji(props: GroupEmojiProps) {
  const { interactions = [], userInteractions, handleReaction, onLongPress, showAddEmoji = true, ...more } = props;
  // Used only as a filter: the pills keep the order of interactions, and names that the hook
  // doesn't return are skipped.
  const shown = useEmojisAmong(interactions.map(({ name }) => name));
  // What is left in adding belongs to the add button, such as the icon size and
  // onBeforeOpenPicker. A new prop that isn't picked out here ends up there as well.
  const { containerStyle, emojiContainerStyle, emojiStyle, btnAddEmojiStyle, ...adding } = more;
  return (
    <View style={[styles.row, containerStyle]}>
      {interactions
        .filter(({ name }) => shown.includes(name))
        .map(({ name, count }, at) => (
          <EmojiItem
            // biome-ignore lint/suspicious/noArrayIndexKey: one that grows keeps its place
            key={`emoji-${at}`}
            emoji={name}
            count={count}
            active={userInteractions.includes(name)}
            handleReaction={handleReaction}
            onLongPress={onLongPress}
            containerStyle={emojiContainerStyle}
            emojiStyle={emojiStyle}
          />
        ))}
      {showAddEmoji && <EmojiItemAdd {...adding} handleReaction={handleReaction} btnStyle={btnAddEmojiStyle} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
