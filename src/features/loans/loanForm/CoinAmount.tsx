import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NumberField, type NumberFieldProps } from '../../../components/fields/numberField';
import { CryptoCreditStyle as styles } from './CryptoCreditStyle';

interface CoinAmountProps extends NumberFieldProps {
  /** Stands beside the amount: a `CoinPicker`. */
  coin: ReactNode;
}

/** The field for an amount whose coin can be chosen. */
export const CoinAmount = ({ coin, ...field }: CoinAmountProps) => (
  <View style={styles.inputRow}>
    <View style={styles.input}>
      <NumberField decimal={4} placeholder="0.0" {...field} />
    </View>
    <View style={styles.coin}>{coin}</View>
  </View>
);
