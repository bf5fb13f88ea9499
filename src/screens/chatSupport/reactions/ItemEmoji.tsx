/*
 * Draws one chip and tells screen readers what pressing it does. The code decides between the sign
 * for adding and an emoji, and the number decides whether a count stands beside it. Presses are
 * passed on as they come: the chip keeps no state, and what they lead to is up to the caller.
 */
import Plus from 'lucide-react-native/icons/smile-plus';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ChatReaction } from '../../../api';
import { Text } from '../../../components';
import { useEmoji } from '../../../features/emoji/emojiSelector';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { iconAdd } from './emojis';

interface ItemEmojiProps {
  /**
   * A `v` of 0 leaves the count out, both on the chip and in its label.
   */
  item: ChatReaction;
  onPress: () => void;
  onLongPress?: () => void;
  itemStyle?: { wrap?: StyleProp<ViewStyle>; icon?: StyleProp<TextStyle> };
}

/** One emoji with how often it was given, or the sign that adds one. */
export function ItemEmoji({ item: { c, v }, onPress, onLongPress, itemStyle }: ItemEmojiProps) {
  // Runs for the sign that adds, too, because hooks can't depend on a condition; its character and
  // label then go unused.
  const { char, label } = useEmoji(c);
  // Flattened first, as the style may be a nested list. Without a font size the sign is 18 - 2 =
  // 16, the size of an emoji here; a caller's 24 makes it 22.
  const size = Number(StyleSheet.flatten(itemStyle?.icon)?.fontSize ?? 18) - 2;
  const isAdding = c === iconAdd;
  const told = t('chat_support.react_with', { name: label });
  // Shortened once, so that the label says the same number as the chip shows.
  const count = Utils.abbreviateNumber(v);
  return (
    <Pressable
      role="button"
      aria-label={isAdding ? t('chat_support.emoji') : v ? `${told}, ${count}` : told}
      hitSlop={{ top: 7, bottom: 7, left: 4, right: 4 }}
      onPress={onPress}
      delayLongPress={300}
      onLongPress={onLongPress}
      style={({ pressed }) => [styles.chip, itemStyle?.wrap, pressed && styles.pressed]}
    >
      {isAdding ? (
        <Plus size={size} color="#A9AFBD" />
      ) : (
        <Text originalValue={char} numberOfLines={1} allowFontScaling={false} style={[styles.emoji, itemStyle?.icon]} />
      )}
      {v !== 0 && <Text originalValue={count} numberOfLines={1} allowFontScaling={false} style={styles.count} />}
    </Pressable>
  );
}

/**
 * The chip is 30 high, and the `hitSlop` of 7 above and below makes 44 to touch. The 4 on either
 * side just fill the gap of 8 between chips in a row of `GroupEmoji`, so neighbours don't overlap
 * sideways.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    height: 30,
    minWidth: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 15,
    backgroundColor: '#26282E',
  },
  pressed: { opacity: 0.6 },
  emoji: { flexShrink: 1, fontSize: 16, color: Colors.white },
  count: { marginLeft: 4, fontFamily: fontFamily.primary.semiBold, fontSize: 12, color: '#C9CEDA' },
});
