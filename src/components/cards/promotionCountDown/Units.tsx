import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { unitsOf } from '../../../utils/dates';
import { Text } from '../../display/text';

const all = ['days', 'hours', 'minutes', 'seconds'] as const;
type Unit = (typeof all)[number];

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
    labelSize = 6,
    spacing = 5,
    style,
  } = props;
  const units = unitsOf(left);
  const shown = all.filter((unit) => !hidden.includes(unit));
  const told = shown.map((unit) => `${Number(units[unit])} ${t(`kit.${unit}`)}`).join(', ');
  return (
    <View accessible role="timer" aria-label={told} style={[styles.row, style]}>
      {shown.map((unit) => (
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
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  column: { alignItems: 'center', minWidth: 30 },
  // Digits of one width: the row must not tremble each second.
  value: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 22, fontVariant: ['tabular-nums'] },
  name: { textTransform: 'uppercase' },
});
