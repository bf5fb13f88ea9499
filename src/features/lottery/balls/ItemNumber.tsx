/*
 * Draws one round ball on a colour gradient with a two-digit number in it. The number comes from
 * the props, is written with a leading zero for the eye and read out without it. With a pick
 * handler the ball becomes a button that hands its number back; without one it is a picture that
 * can carry a weekday above it. It keeps no state of its own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components/display/text';
import { tList } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

export type BallColors = readonly [top: string, bottom: string];

const lit: BallColors = ['#566CEB', '#213FCD'];
const unlit: BallColors = ['#6E6E6E', '#303030'];

interface ItemNumberProps {
  /** What the ball stands for. */
  num?: string | number;
  /** With them it shows the one at `index`. */
  numbers?: readonly string[];
  /** Its position in a ticket or a week, from 0. */
  index?: number;
  active?: boolean;
  colors?: BallColors;
  /**
   * Its presence makes the ball a button. It is given `num` with two digits: 5 arrives as "05".
   */
  onPickNumber?: (number: string) => void;
  disabled?: boolean;
  /** The day on which its position is drawn. */
  isShowDate?: boolean;
  /** Across. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  numStyle?: StyleProp<TextStyle>;
  itemLastStyle?: StyleProp<ViewStyle>;
  /** What is heard beside the number: "chosen", "matched". */
  state?: string;
}

/**
 * 5 becomes "05" and "12" stays; undefined and "" give no digits, while 0 is a number and gives
 * "00".
 */
const write = (value?: string | number) => (value === undefined || value === '' ? '' : String(value).padStart(2, '0'));

/** One ball of a ticket, a draw or the number pad. */
export const ItemNumber = memo(function ItemNumber(props: ItemNumberProps) {
  const {
    num,
    numbers,
    index = 0,
    active = false,
    onPickNumber,
    disabled = false,
    isShowDate,
    state,
    size = 40,
  } = props;
  const { colors = active ? lit : unlit, style, numStyle, itemLastStyle } = props;
  // An empty list falls back to `num`; a place past the end of a filled list gives an empty ball.
  const shown = write(numbers?.length ? numbers[index] : num);
  const weekday = isShowDate ? tList('lottery.ball.weekdays')[index] : undefined;
  // Missing parts drop out: "05" with the state "chosen" is heard as "5, chosen", and an empty
  // ball without weekday or state has no name.
  const name = [weekday, shown && Number(shown), state].filter(Boolean).join(', ');
  const round = { width: size, height: size };
  const ball = (
    <LinearGradient colors={colors} style={[styles.ball, round, itemLastStyle]}>
      <Text originalValue={shown || ' '} maxFontSizeMultiplier={1.2} style={[styles.digits, numStyle]} />
    </LinearGradient>
  );
  if (onPickNumber) {
    return (
      <Pressable
        role="button"
        aria-label={name}
        disabled={disabled}
        onPress={() => onPickNumber(write(num))}
        style={({ pressed }) => [styles.ring, style, disabled && styles.disabled, pressed && styles.pressed]}
      >
        {ball}
      </Pressable>
    );
  }
  // The weekday is already part of the name, so its text is hidden from screen readers.
  return (
    <View style={style}>
      {weekday && <Text aria-hidden originalValue={weekday} maxFontSizeMultiplier={1.2} style={styles.day} />}
      <View accessible={Boolean(name)} role={name ? 'img' : undefined} aria-label={name || undefined}>
        {ball}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  /** The keyboard's ring is as round as the ball. */
  ring: { borderRadius: 999 },
  ball: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
  },
  digits: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 14,
    lineHeight: 18,
    color: Colors.white,
    fontVariant: ['tabular-nums'],
  },
  day: { fontSize: 10, lineHeight: 14, marginBottom: 3, textAlign: 'center', color: Colors.white },
  disabled: { opacity: 0.6 },
  pressed: { opacity: 0.75 },
});
