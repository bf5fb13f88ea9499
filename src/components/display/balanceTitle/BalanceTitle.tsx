import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily } from '../../../theme';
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

/** A balance on one line. */
export function BalanceTitle({ label, value, desc, itemStyle, valueStyle }: BalanceTitleProps) {
  const labelStyle = [styles.label, useOnDark() && styles.onDark];
  return (
    <View style={[styles.row, itemStyle]}>
      {desc ? (
        <Tooltips label={label} des={desc} labelStyle={labelStyle} />
      ) : (
        <Text value={label} numberOfLines={1} style={labelStyle} />
      )}
      <Text originalValue={value} numberOfLines={1} adjustsFontSizeToFit style={[styles.value, valueStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 12, color: Colors.fuscousGray },
  onDark: { color: Colors.cadetBlue },
  value: { flex: 1, marginLeft: 5, fontFamily: fontFamily.primary.medium, fontSize: 13, color: '#0F6EFF' },
});
