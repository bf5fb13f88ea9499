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
        ['crypto.available_credit', data && dollars(data.CreditAvailableAmount)],
        ['loan_history.total_debt', data && dollars(data.SumAmount)],
        ['crypto.collateral_value', data && Utils.formatPercent(data.CollateralRate)],
        ['crypto.avg_interest', data && Utils.formatPercent(data.AvgRate)],
      ]}
    />
  );
}
