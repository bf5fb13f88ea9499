import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { TextValues } from '../../../i18n';
import { GlobalStyle } from '../../../theme';
import { keepsWhole, Text } from '../../display/text';
import { Tooltips } from '../../sheets/tooltips';

const { confirmItem, confirmLabel, confirmValue } = GlobalStyle.common;

/** One row of what is about to happen. */
export interface ConfirmItem {
  /** A text key, or the text itself. */
  label?: string;
  /** Texts and numbers are shown as they are. */
  value?: ReactNode;
  /** Explains the row in a sheet. */
  des?: string;
  desValues?: TextValues;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  /** What the order is about: the largest thing on its page. */
  isAmount?: boolean;
}

interface ConfirmOrderItemProps {
  item?: ConfirmItem;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ConfirmOrderItem({ item = {}, containerStyle }: ConfirmOrderItemProps) {
  const { label, value, des, desValues, labelStyle, valueStyle, isAmount } = item;
  return (
    <View style={[confirmItem, containerStyle]}>
      {des ? (
        <Tooltips label={label} des={des} desValues={desValues} labelStyle={[confirmLabel, labelStyle]} />
      ) : (
        <Text value={label} style={[confirmLabel, labelStyle]} />
      )}
      {typeof value === 'string' || typeof value === 'number' ? (
        <Text
          originalValue={value}
          {...keepsWhole(value)}
          style={[confirmValue, isAmount && styles.amount, valueStyle]}
        />
      ) : (
        value
      )}
    </View>
  );
}

const styles = StyleSheet.create({ amount: { fontSize: 26, lineHeight: 34 } });
