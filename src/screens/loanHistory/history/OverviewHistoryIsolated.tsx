/*
 * Loads the summary of the isolated loans and shows it as three tiles: collateral, debt and
 * average rate.
 */
import { ScrollView } from 'react-native';
import { useIsolatedSummary } from '../../../api';
import { LoadFailed } from '../../../components';
import { FigureTiles } from '../../../features';
import { Utils } from '../../../utils';
import { dollars } from '../parts/amounts';
import { LoanHistoryStyle } from './LoanHistoryStyle';

/** All isolated loans together. */
export function OverviewHistoryIsolated() {
  const { data, failed, reload } = useIsolatedSummary();
  // A failure takes the place of the tiles only if there are no figures yet.
  if (!data && failed) return <LoadFailed onRetry={reload} />;
  // Until the data is there, each tile gets undefined and not a 0.
  return (
    <ScrollView contentContainerStyle={LoanHistoryStyle.overview}>
      <FigureTiles
        tiles={[
          ['loan_history.collateral_balance', data && Utils.getAvailableBalance(data.CollateralAmount)],
          ['loan_history.total_debt', data && dollars(data.SumAmount)],
          ['crypto.avg_interest', data && Utils.formatPercent(data.AvgRate)],
        ]}
      />
    </ScrollView>
  );
}
