import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { fontFamily } from '../../../theme';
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

/** A balance on one line. */
export const BalanceTitle = ({ label, value, desc, itemStyle, valueStyle }: BalanceTitleProps) => (
  <View style={[styles.row, itemStyle]}>
    {desc ? (
      <Tooltips label={label} des={desc} labelStyle={styles.label} />
    ) : (
      <Text value={label} numberOfLines={1} style={styles.label} />
    )}
    <Text originalValue={value} numberOfLines={1} adjustsFontSizeToFit style={[styles.value, valueStyle]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 12, color: '#8F92A1' },
  value: { flex: 1, marginLeft: 5, fontFamily: fontFamily.primary.medium, fontSize: 13, color: '#0F6EFF' },
});
