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
  if (!data && failed) return <LoadFailed onRetry={reload} />;
  return (
    <ScrollView contentContainerStyle={LoanHistoryStyle.overview}>
      <FigureTiles
        tiles={[
          ['Collateral Balance', data && Utils.getAvailableBalance(data.CollateralAmount)],
          ['Total Debt', data && dollars(data.SumAmount)],
          ['Average Interest', data && Utils.formatPercent(data.AvgRate)],
        ]}
      />
    </ScrollView>
  );
}
