/*
 * Draws a stretch of milliseconds as columns of a number over its name, with colons between.
 * `unitsOf` splits the time, `hidden` decides which columns remain, and the same choice feeds both
 * the drawing and the spoken label. Hiding a unit does not move its time into the next one: with
 * days hidden, 1 day and 23 hours shows 23 hours.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../i18n';
import { Colors, fontFamily, useWrapping } from '../../../theme';
import { unitsOf } from '../../../utils/dates';
import { Text } from '../../display/text';

/**
 * The order counts: it sets the sequence on screen and in the label, and `halves` cuts it by
 * position into days with hours and minutes with seconds.
 */
const all = ['days', 'hours', 'minutes', 'seconds'] as const;
type Unit = (typeof all)[number];
/** Where there is no room for both, the second one goes below the first for large letters. */
const halves = [all.slice(0, 2), all.slice(2)];

interface UnitsProps {
  /** Milliseconds. */
  left: number;
  hidden?: Unit[];
  timeColor?: string;
  labelColor?: string;
  labelSize?: number;
  spacing?: number;
  style?: StyleProp<ViewStyle>;
}

/** The time left, unit by unit. */
export function Units(props: UnitsProps) {
  const {
    left,
    hidden = [],
    timeColor = Colors.white,
    labelColor = '#A6A6A6',
    labelSize = 8,
    spacing = 5,
    style,
  } = props;
  const wrapping = useWrapping();
  const units = unitsOf(left);
  const shown = all.filter((unit) => !hidden.includes(unit));
  // `Number` drops leading zeros for the label, so 2000 milliseconds are told as "0 Days, 0 Hours,
  // 0 Minutes, 2 Seconds".
  const told = shown.map((unit) => `${Number(units[unit])} ${t(`kit.${unit}`)}`).join(', ');
  // `accessible` makes the row one element, so a screen reader gets the label as one sentence
  // instead of each small text. Letters grow by at most 1.15, which takes the digits from 18 to
  // about 20.7 and keeps the columns in the row.
  return (
    <View accessible role="timer" aria-label={told} style={[styles.row, wrapping, style]}>
      {halves.map((half) => (
        <View key={half[0]} style={styles.half}>
          {half
            .filter((unit) => shown.includes(unit))
            .map((unit) => (
              <Fragment key={unit}>
                <View style={[styles.column, { marginHorizontal: spacing }]}>
                  <Text
                    originalValue={units[unit]}
                    maxFontSizeMultiplier={1.15}
                    style={[styles.value, { color: timeColor }]}
                  />
                  <Text
                    value={`kit.${unit}`}
                    maxFontSizeMultiplier={1.15}
                    style={[styles.name, { fontSize: labelSize, lineHeight: labelSize + 2, color: labelColor }]}
                  />
                </View>
                {unit !== 'seconds' && (
                  <Text originalValue=":" maxFontSizeMultiplier={1.15} style={[styles.value, { color: timeColor }]} />
                )}
              </Fragment>
            ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  half: { flexDirection: 'row' },
  column: { alignItems: 'center', minWidth: 30 },
  // Digits of one width: the row must not tremble each second.
  value: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 22, fontVariant: ['tabular-nums'] },
  name: { textTransform: 'uppercase' },
});
