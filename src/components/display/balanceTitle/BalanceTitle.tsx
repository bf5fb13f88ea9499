/*
 * Sets a label and its value side by side, with the label as a tooltip when `desc` is given. What
 * `useWrapping` returns steers the whole row: its style goes on the container, and its presence
 * decides how many lines the label may take and how the value shares the width.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily, readable, useWrapping } from '../../../theme';
import { useOnDark } from '../../pages/wrapper/onDark';
import { Tooltips } from '../../sheets/tooltips';
import { Text } from '../text';

interface BalanceTitleProps {
  /** A text key, or the text itself. */
  label?: string;
  /** Shown as it is. */
  value?: string | number | null;
  /** Explains the label: a text key, or an element. */
  desc?: ReactNode;
  itemStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** A balance on one line; large letters may need two. */
export function BalanceTitle({ label, value, desc, itemStyle, valueStyle }: BalanceTitleProps) {
  const labelStyle = [styles.label, useOnDark() && styles.onDark];
  const wrapping = useWrapping();
  // Without wrapping, the label keeps to one line and the value fills the rest of the row. With
  // it, the label may run on, and the value takes its own width so that it can move down whole.
  return (
    <View style={[styles.row, wrapping, itemStyle]}>
      {desc ? (
        <Tooltips label={label} des={desc} labelStyle={labelStyle} />
      ) : (
        <Text value={label} numberOfLines={wrapping ? undefined : 1} style={labelStyle} />
      )}
      <Text
        originalValue={value}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.value, wrapping ? styles.whole : styles.rest, valueStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  label: { fontSize: 12, color: Colors.fuscousGray },
  onDark: { color: Colors.cadetBlue },
  value: { fontFamily: fontFamily.primary.medium, fontSize: 13, color: readable(Colors.blueRibbon) },
  rest: { flex: 1 },
  whole: { flexShrink: 1, marginRight: 5 },
});
