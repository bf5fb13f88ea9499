/*
 * Puts a label and a formatted balance on one row and lets the row be pressed when `onPress` is
 * given. The amount and the press props are made once and go into one of two layouts. With an
 * explanation, the label gets its own tooltip and only the amount takes the press; without one,
 * the whole row does.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily, readable, useWrapping } from '../../../theme';
import { collateralAmount, formatAmount, formatCoins } from '../../../utils/money';
import { useOnDark } from '../../pages/wrapper/onDark';
import { Tooltips } from '../../sheets/tooltips';
import { LoadingNumber } from '../loadingNumber';
import { keepsWhole, Text } from '../text';

interface AvailableBalanceProps {
  /** Cents, or units of 10^-8 coin when there is a symbol. Absent while nobody knows. */
  balance?: number | null;
  currencySymbol?: string;
  label?: string;
  /** Explains the label. */
  labelDes?: string;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
  onPress?: () => void;
}

/** One line: what there is to spend. */
export function AvailableBalance(props: AvailableBalanceProps) {
  const { balance, currencySymbol, label = 'common.available_balance', labelDes, loading = false, onPress } = props;
  const { labelStyle, valueStyle, containerStyle } = props;
  const wrapping = useWrapping();
  // The later style wins: the colour for a dark ground replaces the grey, and the caller's style
  // replaces both.
  const ownStyle = [styles.labelText, useOnDark() && styles.onDark, labelStyle];
  // The symbol decides how the number is read: without one it is taken as cents and told in USD.
  const amount = currencySymbol
    ? formatCoins(collateralAmount(balance), currencySymbol, 8)
    : formatCoins(formatAmount(balance), 'USD');
  const value = loading ? (
    <LoadingNumber color={Colors.manatee2} />
  ) : (
    <Text originalValue={amount} {...keepsWhole(amount)} style={[styles.value, valueStyle]} />
  );
  // Without `onPress` the line has no role and is disabled, so it stands as plain text. The slop
  // widens the touch area: a row of the least height takes presses over 24 + 2 × 14 = 52 points.
  const press = {
    role: onPress && ('button' as const),
    disabled: !onPress,
    hitSlop: 14,
    // Wrapped so that the press event isn't handed on to a callback that takes no arguments.
    onPress: () => onPress?.(),
  };
  // The label that explains itself is a button of its own, and none can stand in another.
  if (labelDes) {
    return (
      <View style={[styles.row, wrapping, containerStyle]}>
        <View style={styles.label}>
          <Tooltips label={label} labelStyle={ownStyle} des={labelDes} />
        </View>
        <Pressable {...press} style={({ pressed }) => [styles.amount, pressed && styles.pressed]}>
          {value}
        </Pressable>
      </View>
    );
  }
  return (
    <Pressable {...press} style={({ pressed }) => [styles.row, wrapping, containerStyle, pressed && styles.pressed]}>
      <Text value={label} style={[styles.label, ownStyle]} />
      {value}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  pressed: { opacity: 0.6 },
  label: { marginRight: 10 },
  labelText: { fontFamily: fontFamily.primary.regular, fontSize: 12, color: Colors.fuscousGray },
  onDark: { color: Colors.cadetBlue },
  amount: { flexShrink: 1 },
  value: { flexShrink: 1, minWidth: 0, color: readable(Colors.blueRibbon) },
});
