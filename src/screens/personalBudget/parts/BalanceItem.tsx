import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text, Tooltips } from '../../../components';
import type { TextValues } from '../../../i18n';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';

interface CellProps {
  /** Text keys. */
  label: string;
  desc?: string;
  descValues?: TextValues;
}

const Label = ({ label, desc, descValues }: CellProps) => (
  <Tooltips label={label} des={desc} desValues={descValues} labelStyle={styles.label} iconWidth={10} iconHeight={10} />
);

/** A sum and what it is. */
export const BalanceItem1 = ({ value, ...cell }: CellProps & { value: number }) => (
  <View style={[styles.cell, useNarrow() && styles.alone]}>
    <Label {...cell} />
    <Text originalValue={Utils.formatDollars(value)} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
  </View>
);

interface BalanceItemProps extends CellProps {
  value: number;
  /** Of the whole. */
  percent: number;
  /** Stands before every value but 0. */
  prefix?: string;
  percentStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
}

/** The same with its share of a whole. */
export const BalanceItem = ({ value, percent, prefix = '', percentStyle, icon, ...cell }: BalanceItemProps) => (
  <View style={[styles.cell, useNarrow() && styles.alone]}>
    {icon}
    <Text
      originalValue={`${value === 0 ? '' : prefix}${Utils.formatDollars(value)}`}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={styles.value}
    />
    <Label {...cell} />
    <Text originalValue={Utils.formatPercent(percent, 2)} style={[styles.percent, percentStyle]} />
  </View>
);

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 84,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  /** Large letters need a row for each sum. */
  alone: { flexBasis: '100%' },
  label: { fontSize: 13, lineHeight: 18, color: '#58667E', textAlign: 'center' },
  value: { fontFamily: fontFamily.primary.bold, fontSize: 17, lineHeight: 24, color: Colors.black, maxWidth: '100%' },
  percent: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, lineHeight: 17 },
});
