import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CollateralLoan, useLoan } from '../../../api';
import { ActivityIndicator, LoadFailed } from '../../../components';
import { LoanHistoryDetail } from './LoanHistoryDetail';

type OpenedLoanProps = { id: CollateralLoan['ID'] } & Omit<ComponentProps<typeof LoanHistoryDetail>, 'item'>;

/** A loan of the list, in its sheet: that is there at once, and can be left while it loads. */
export function OpenedLoan({ id, ...host }: OpenedLoanProps) {
  const { data, failed, reload } = useLoan(id);
  if (data) return <LoanHistoryDetail item={data} {...host} />;
  return <View style={styles.empty}>{failed ? <LoadFailed onRetry={reload} /> : <ActivityIndicator />}</View>;
}

const styles = StyleSheet.create({ empty: { minHeight: 320, justifyContent: 'center' } });
