import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TermDeposit, useTermDeposit } from '../../../api';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { InvestmentHistoryDetail } from '../investmentHistoryDetail';

type OpenedDepositProps = { id: TermDeposit['id'] } & Omit<ComponentProps<typeof InvestmentHistoryDetail>, 'item'>;

/** A deposit of the list, in its sheet: that is there at once, and can be left while it loads. */
export function OpenedDeposit({ id, ...host }: OpenedDepositProps) {
  const { data, failed, reload } = useTermDeposit(id);
  if (data) return <InvestmentHistoryDetail item={data} {...host} />;
  return <View style={styles.empty}>{failed ? <LoadFailed onRetry={reload} /> : <ActivityIndicator />}</View>;
}

const styles = StyleSheet.create({ empty: { minHeight: 320, justifyContent: 'center' } });
