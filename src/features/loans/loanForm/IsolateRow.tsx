import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Toggle } from '../../../components/fields/toggle';
import { CryptoCreditStyle as styles } from './CryptoCreditStyle';

interface IsolateRowProps {
  isIsolated: boolean;
  onIsolate: (isIsolated: boolean) => void;
  /** What there is of the coin. */
  children: ReactNode;
}

/** Whether one coin alone secures the loan, beside what there is of it. */
export const IsolateRow = ({ isIsolated, onIsolate, children }: IsolateRowProps) => (
  <View style={styles.balanceRow}>
    {children}
    <Toggle
      label="crypto_credit.isolate"
      des="crypto_credit.isolate_desc"
      labelStyle={styles.isolate}
      value={isIsolated}
      onValueChange={onIsolate}
    />
  </View>
);
