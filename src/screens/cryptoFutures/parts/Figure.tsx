import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { keepsWhole } from '../../../components/display/text';
import type { TextKey } from '../../../i18n';
import { Colors, fontFamily, useNarrow } from '../../../theme';

interface FigureProps {
  label: TextKey;
  value: string;
  valueStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Stands below. */
  children?: ReactNode;
}

/** A figure under its name: several stand side by side, and below each other where letters are large. */
export function Figure({ label, value, valueStyle, style, children }: FigureProps) {
  const isNarrow = useNarrow();
  return (
    <View style={[styles.figure, style, isNarrow && styles.whole]}>
      <Text value={label} numberOfLines={1} adjustsFontSizeToFit style={styles.label} />
      <Text originalValue={value} {...keepsWhole(value)} style={[styles.value, valueStyle]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { flex: 1, minWidth: 0 },
  whole: { flexBasis: '100%', alignItems: 'flex-start' },
  label: { fontSize: 12, lineHeight: 16, color: Colors.fuscousGray },
  value: { marginTop: 3, fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 19, color: Colors.black },
});
