/*
 * Draws one row of a detail view, with the label above its value or beside it. A description turns
 * the label into one that explains itself in a sheet. The caller's styles come last in each list,
 * so they win over the row's own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily, useWrapping } from '../../../theme';
import { keepsWhole, Text } from '../../display/text';
import { useOnDark } from '../../pages/wrapper/onDark';
import { Tooltips } from '../../sheets/tooltips';

interface NewOrderItemProps {
  /** A text key, or the text itself. */
  label?: string;
  value?: string | number | null;
  /** Explains the row in a sheet. */
  desc?: string;
  /** Label and value on one line. */
  horizontal?: boolean;
  /**
   * Drawn after `value` and not in its place. It is given the finished styles, so that its content
   * can look like a plain value.
   */
  renderValue?: (valueStyle: StyleProp<TextStyle>) => ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A label and its value in a detail view. */
export function NewOrderItem(props: NewOrderItemProps) {
  const { label, value, desc, horizontal = false, renderValue, labelStyle, valueStyle, containerStyle } = props;
  const ownLabel = [styles.label, useOnDark() && styles.onDark, labelStyle];
  // `false` for a row that isn't horizontal, which style lists skip.
  const isBeside = horizontal && styles.beside;
  const wrapping = useWrapping();
  return (
    <View style={[styles.row, horizontal && [styles.horizontal, wrapping], containerStyle]}>
      {desc ? <Tooltips label={label} des={desc} labelStyle={ownLabel} /> : <Text value={label} style={ownLabel} />}
      <Text value={value} {...keepsWhole(value)} style={[styles.value, isBeside, valueStyle]} />
      {renderValue?.([styles.value, isBeside, valueStyle])}
    </View>
  );
}

/**
 * In `beside`, the automatic left margin holds the value at the right edge even when it has a line
 * to itself, and `minWidth: 0` with `flexShrink` lets a long one become narrower than its text.
 */
const styles = StyleSheet.create({
  row: { padding: 20, borderBottomWidth: 0.5, borderBottomColor: Colors.gallery },
  horizontal: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 12 },
  label: { color: Colors.fuscousGray, lineHeight: 20 },
  onDark: { color: Colors.cadetBlue },
  value: { color: '#3E4048', fontFamily: fontFamily.primary.medium, fontSize: 15, lineHeight: 20 },
  beside: { flexShrink: 1, minWidth: 0, marginLeft: 'auto', textAlign: 'right' },
});
