/*
 * Draws one emoji as a pill with an optional count, either as a toggle button or as plain display.
 * The emoji hook turns the name into the character to draw and a label for screen readers. The
 * basic pill look is exported, so that the button for adding a reaction has the same shape.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { useEmoji } from '../../../features/emoji/emojiSelector';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

interface EmojiItemProps {
  /** Its name between colons. */
  emoji: string;
  count?: number;
  /** The reader has reacted with it. */
  active?: boolean;
  /** Without it the emoji is only shown. */
  handleReaction?: (emoji: string) => void;
  onLongPress?: (emoji: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  emojiStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
}

/** A reaction with how many have chosen it. */
export function EmojiItem(props: EmojiItemProps) {
  // With a count of 0 the number is left out and the emoji stands alone.
  const { emoji, count = 0, active = false, handleReaction, onLongPress } = props;
  const { char, label } = useEmoji(emoji);
  // Later styles win, so the caller's containerStyle also overrides the active colours.
  const pill = [styles.pill, active && styles.active, props.containerStyle];
  const content = (
    <>
      <Text
        originalValue={char}
        allowFontScaling={false}
        style={[styles.emoji, active && styles.onActive, props.emojiStyle]}
      />
      {count > 0 && (
        <Text
          originalValue={count}
          allowFontScaling={false}
          style={[styles.count, active && styles.onActive, props.countStyle]}
        />
      )}
    </>
  );
  // Without a handler there is no Pressable at all: onLongPress is ignored too, and touches are
  // left to whatever surrounds the pill.
  if (!handleReaction) return <View style={pill}>{content}</View>;
  return (
    <Pressable
      role="button"
      aria-label={t('community.react_with', { name: label, count })}
      aria-pressed={active}
      hitSlop={{ top: 6, bottom: 6, left: 3, right: 3 }}
      onPress={() => handleReaction(emoji)}
      delayLongPress={350}
      onLongPress={onLongPress && (() => onLongPress(emoji))}
      style={({ pressed }) => [pill, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

/**
 * The border is there from the start, only transparent. Turning active then changes its colour and
 * not the size, so the neighbouring pills don't move.
 */
export const pillLook: ViewStyle = {
  minWidth: 44,
  height: 32,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 5,
  paddingHorizontal: 10,
  borderRadius: 16,
  borderWidth: 1,
  borderColor: 'transparent',
  backgroundColor: '#26282E',
};

/**
 * The pill is 32 high, and the button's hitSlop adds 6 above and below, which makes a touch height
 * of 44.
 */
const styles = StyleSheet.create({
  pill: pillLook,
  active: { borderColor: '#3C6BFF', backgroundColor: '#E4E2FC' },
  pressed: { opacity: 0.6 },
  emoji: { fontSize: 16, lineHeight: 21, color: Colors.white },
  count: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, lineHeight: 17, color: Colors.white },
  onActive: { color: '#1D2A8C' },
});
