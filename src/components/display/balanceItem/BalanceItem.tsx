/*
 * Stacks a label over its figure, in a column that shares the width of its row with its neighbours
 * through `flex: 1`. The label becomes a tooltip when there is an explanation, and looks the same
 * either way.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { TextKey } from '../../../i18n';
import { CryptoItemStyles } from '../../cards/cryptoStyles';
import { Tooltips } from '../../sheets/tooltips';
import { Text } from '../text';

interface BalanceItemProps {
  label: TextKey;
  /** Shown as it is. */
  value: string;
  /** Explains the label. */
  desc?: TextKey;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

/** A figure in the head of a crypto tab. */
export function BalanceItem({ label, value, desc, labelStyle, valueStyle, itemStyle }: BalanceItemProps) {
  const look = [CryptoItemStyles.itemLabel, labelStyle];
  // The figure keeps to one line and its letters shrink to fit, so a long amount doesn't make this
  // column taller than its neighbours.
  return (
    <View style={[styles.item, itemStyle]}>
      {desc ? <Tooltips label={label} des={desc} labelStyle={look} /> : <Text value={label} style={look} />}
      <Text
        originalValue={value}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[CryptoItemStyles.itemValue, valueStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ item: { flex: 1 } });
