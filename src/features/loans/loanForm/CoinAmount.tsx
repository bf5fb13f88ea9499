import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NumberField, type NumberFieldProps } from '../../../components/fields/numberField';
import { useWrapping } from '../../../theme';
import { CryptoCreditStyle as styles } from './CryptoCreditStyle';

interface CoinAmountProps extends NumberFieldProps {
  /** Stands beside the amount: a `CoinPicker`. */
  coin: ReactNode;
}

/** The field for an amount whose coin can be chosen. */
export function CoinAmount({ coin, ...field }: CoinAmountProps) {
  const wrapping = useWrapping();
  return (
    <View style={[styles.inputRow, wrapping]}>
      <View style={[styles.input, wrapping && styles.wholeInput]}>
        <NumberField decimal={4} placeholder="0.0" {...field} />
      </View>
      <View style={[styles.coin, wrapping && styles.wholeCoin]}>{coin}</View>
    </View>
  );
}
