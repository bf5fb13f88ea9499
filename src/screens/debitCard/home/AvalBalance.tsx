import { BigNumber } from 'bignumber.js';
import { Easing, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { DebitCardBalance } from '../../../api';
import { Text, Tooltips } from '../../../components';
import { useCountUp } from '../../../components/display/countUp';
import { Colors, fontFamily } from '../../../theme';
import { UNKNOWN } from '../../../utils/decimal';

interface AvalBalanceProps {
  value?: DebitCardBalance['total_balance'];
  /** A text key. */
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  /** Explains the title. */
  titleDesc?: string;
}

const ease = Easing.out(Easing.cubic);

/** Draws itself with every step on its way to a new amount. */
function Figure({ value, valueStyle }: Pick<AvalBalanceProps, 'value' | 'valueStyle'>) {
  const amount = new BigNumber(value?.amount ?? Number.NaN).toNumber();
  const shown = useCountUp(amount || 0, 2, ease);
  return (
    <Text
      originalValue={Number.isNaN(amount) ? UNKNOWN : `${new BigNumber(shown).toFormat(2)} ${value?.currency ?? ''}`}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={[styles.value, valueStyle]}
    />
  );
}

/** A sum of the card under its title. */
export const AvalBalance = ({ value, title, titleStyle, valueStyle, titleDesc }: AvalBalanceProps) => (
  <View style={styles.box}>
    {titleDesc ? (
      <Tooltips theme="dark" label={title} labelStyle={titleStyle} des={titleDesc} />
    ) : (
      <Text value={title} style={titleStyle} />
    )}
    <Figure value={value} valueStyle={valueStyle} />
  </View>
);

const styles = StyleSheet.create({
  box: { flexShrink: 1 },
  value: { marginTop: 4, fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 21, color: Colors.white },
});
