import { useCreditSummary } from '../../../api';
import { LoadFailed } from '../../../components';
import { Utils } from '../../../utils';
import { FigureTiles } from './FigureTiles';

const dollars = (cents: number) => Utils.formatCoins(Utils.formatAmount(cents), 'USD');

/** What can still be borrowed on the credit line, and what is owed. */
export function CreditLineTiles() {
  const { data, failed, reload } = useCreditSummary();
  if (!data && failed) return <LoadFailed onRetry={reload} />;
  return (
    <FigureTiles
      tiles={[
        ['Available Credit', data && dollars(data.CreditAvailableAmount)],
        ['Total Debt', data && dollars(data.SumAmount)],
        ['Collateral Value', data && Utils.formatPercent(data.CollateralRate)],
        ['Average Interest', data && Utils.formatPercent(data.AvgRate)],
      ]}
    />
  );
}
